import { API } from '../http/request.ts';

export const MAP_STYLE = `
  html, body { height: 100%; }
  body { display: flex; flex-direction: column; overflow: hidden; background: #fff; }
  #map { flex: 1; min-height: 0; position: relative; }
  canvas { position: absolute; inset: 0; width: 100%; height: 100%; touch-action: none; }
`;

export const MAP = '<div id="map"><canvas></canvas></div>';

/**
 * The land around `centre`, to be moved and zoomed, in the colours of the phone's own map. A page brings `draw`, which
 * begins with `drawLand()` and marks its places, `show` for the map with all that stands beside it, and `tapped`.
 */
export const MAP_SCRIPT = `
  const METRES = 111320;
  const canvas = document.querySelector('canvas'), brush = canvas.getContext('2d');
  let centre, city, scale = 0.09, shift = [0, 0];

  const listOf = (rows) => (Array.isArray(rows) ? rows.filter(Boolean) : []);
  /** Those whose place is known. */
  const placed = (rows) => listOf(rows)
    .map((row) => ({ ...row, name: row.name ?? '', latitude: Number(row.latitude), longitude: Number(row.longitude) }))
    .filter(({ latitude, longitude }) => latitude && longitude);
  const readCity = (city) => ({
    borders: listOf(city?.regions).map(({ outline }) =>
      placed(listOf(outline).map((corner) => ({ latitude: corner[0], longitude: corner[1] })))),
    lines: listOf(city?.lines).map(({ colour, stations }) => ({ colour, stations: placed(stations) })),
    landmarks: placed(city?.landmarks),
  });

  const metres = ({ latitude, longitude }) => [
    (longitude - centre.longitude) * METRES * Math.cos((centre.latitude * Math.PI) / 180),
    (centre.latitude - latitude) * METRES,
  ];
  const point = (place) => metres(place).map((length, axis) =>
    length * scale + shift[axis] + [canvas.clientWidth, canvas.clientHeight][axis] / 2);
  const away = (place) => Math.round(Math.hypot(...metres(place)));
  const isAt = (place, spot) => Math.hypot(...point(place).map((at, axis) => at - spot[axis])) < 18;

  function write(text, [x, y], colour, size = 12) {
    brush.font = size + 'px "PingFang SC", "Noto Sans CJK SC", sans-serif';
    brush.textAlign = 'center';
    brush.lineWidth = 3;
    brush.strokeStyle = '#fff';
    brush.strokeText(text, x, y);
    brush.fillStyle = colour;
    brush.fillText(text, x, y);
  }
  let taken = [];
  /** Writes a name unless it would cover a pin or another name, so the important ones come first. */
  function name(text, [x, y], size = 12) {
    const half = (text.length * size) / 2;
    const isTaken = taken.some((other) => Math.abs(other.x - x) < other.half + half && Math.abs(other.y - y) < size + 2);
    if (isTaken) return;
    taken.push({ x, y, half });
    write(text, [x, y], '#333', size);
  }
  function disc([x, y], radius, colour) {
    brush.beginPath();
    brush.arc(x, y, radius, 0, 7);
    brush.fillStyle = colour;
    brush.fill();
  }
  function pin(spot, colour, radius = 7) {
    disc(spot, radius + 2, '#fff');
    disc(spot, radius, colour);
    taken.push({ x: spot[0], y: spot[1] + 6, half: radius });
  }
  function way(spots) {
    brush.beginPath();
    spots.forEach((spot, index) => brush[index ? 'lineTo' : 'moveTo'](...point(spot)));
  }

  // Nobody knows the streets there, so they run straight.
  function streets(width, height) {
    const step = 500 * scale;
    brush.strokeStyle = '#fff';
    brush.lineWidth = Math.max(step / 10, 1);
    brush.beginPath();
    for (let x = (width / 2 + shift[0]) % step; x < width; x += step) { brush.moveTo(x, 0); brush.lineTo(x, height); }
    for (let y = (height / 2 + shift[1]) % step; y < height; y += step) { brush.moveTo(0, y); brush.lineTo(width, y); }
    brush.stroke();
  }

  /** Says whether there is a place to show. */
  function drawLand() {
    const { clientWidth: width, clientHeight: height } = canvas;
    taken = [];
    canvas.width = width * devicePixelRatio;
    canvas.height = height * devicePixelRatio;
    brush.scale(devicePixelRatio, devicePixelRatio);
    brush.fillStyle = '#ebeef4';
    brush.fillRect(0, 0, width, height);
    if (!centre) return false;
    if (!centre.latitude || !centre.longitude) {
      write('暂无位置信息', [width / 2, height / 2], '#888', 14);
      return false;
    }
    streets(width, height);
    for (const border of city?.borders ?? []) {
      way(border);
      brush.closePath();
      brush.strokeStyle = '#aab6ca';
      brush.lineWidth = 1;
      brush.stroke();
    }
    for (const { colour, stations } of city?.lines ?? []) {
      way(stations);
      brush.strokeStyle = colour;
      brush.globalAlpha = 0.45;
      brush.lineWidth = 3;
      brush.stroke();
      brush.globalAlpha = 1;
      stations.forEach((station) => disc(point(station), 3, colour));
    }
    return true;
  }

  const fingers = new Map();
  let hasMoved = false;
  const spread = () => { const [one, other] = [...fingers.values()]; return other ? Math.hypot(one[0] - other[0], one[1] - other[1]) : 0; };
  const zoom = (factor) => { const next = Math.min(Math.max(scale * factor, 0.01), 1); shift = shift.map((length) => length * next / scale); scale = next; draw(); };
  canvas.onpointerdown = (event) => { canvas.setPointerCapture(event.pointerId); hasMoved = false; fingers.set(event.pointerId, [event.offsetX, event.offsetY]); };
  canvas.onpointermove = (event) => {
    const before = fingers.get(event.pointerId);
    if (!before) return;
    const width = spread(), now = [event.offsetX, event.offsetY];
    fingers.set(event.pointerId, now);
    if (Math.hypot(now[0] - before[0], now[1] - before[1]) > 2) hasMoved = true;
    if (width) return zoom(spread() / width);
    shift = shift.map((length, axis) => length + now[axis] - before[axis]);
    draw();
  };
  canvas.onpointercancel = (event) => fingers.delete(event.pointerId);
  canvas.onpointerup = (event) => {
    fingers.delete(event.pointerId);
    if (!hasMoved && centre) tapped([event.offsetX, event.offsetY]);
  };
  canvas.addEventListener('wheel', (event) => { event.preventDefault(); zoom(event.deltaY > 0 ? 0.85 : 1.18); }, { passive: false });
  addEventListener('resize', () => draw());
  fetch('${API}/openapi/combo/area/queryCityMap').then((answer) => answer.json()).then(({ result }) => { city = readCity(result); show(); });
`;
