/*
 * Supplies the style, markup and browser script for a map that can be dragged and zoomed. The
 * script keeps the view in `centre`, `scale` and `shift`, and a drag, zoom or resize calls the
 * page's `draw`. There `drawLand` clears the canvas and lays the server's picture under it, and
 * `mark` places the texts and remembers their boxes for later taps. The page has to set `centre`
 * itself, and to stop drawing when `drawLand` returns false, since `mark` measures from that
 * centre. Lines and landmarks arrive by a request of their own, after which `show` runs.
 */
import { toPoint } from '../../phone/maps/geometry/projection.ts';
import { sceneryNames } from '../../phone/maps/scenery/landscape.ts';
import { tints } from '../../phone/maps/scenery/tints.ts';
import { API } from '../http/request.ts';

/**
 * Several rules here carry the script. The picture grows from its top left corner because
 * `layLand` works out its shift for that corner. Without `touch-action: none` the browser would
 * take drags and pinches for its own scrolling and zooming. The fixed size of the canvas matters
 * because `drawLand` sets its inner width in device pixels: at 400 wide and a pixel ratio of 3 it
 * holds 1200, while the brush is scaled by 3 and the code goes on counting to 400. `min-height: 0`
 * lets the map shrink when something stands beside it.
 */
export const MAP_STYLE = `
  html, body { height: 100%; }
  body { display: flex; flex-direction: column; overflow: hidden; background: #fff; }
  #map { flex: 1; min-height: 0; position: relative; overflow: hidden; background: ${tints.land}; }
  #map img { position: absolute; top: 0; left: 0; transform-origin: top left; }
  canvas { position: absolute; inset: 0; width: 100%; height: 100%; touch-action: none; }
`;

/**
 * The script takes the first canvas of the document as soon as it runs, so this has to stand in
 * the page before it. Pictures of the land are put in front of the canvas in the markup and so are
 * painted beneath it. Each reaches 0.4 of the view beyond every edge: for a view 400 wide it is
 * 720 wide and begins 160 to the left, so a drag of up to 160 shows no gap. The old picture goes
 * only when the new one has loaded, and one that is no longer the latest asked for is dropped.
 */
export const MAP = '<div id="map"><canvas></canvas></div>';

/**
 * The script cannot call `toPoint`, so it gets two pairs of numbers instead: the point at zero
 * degrees, and how far one degree leads along each axis. That replaces the projection only as long
 * as it is linear, with longitude alone deciding the first axis and latitude alone the second.
 */
const start = toPoint({ latitude: 0, longitude: 0 });
/**
 * Were the start [5, 7] and the point at one degree [105, -103], the step would be [100, -110],
 * and a longitude of 2 would lie at 5 + 2 * 100 = 205. The script subtracts the centre from such a
 * point, multiplies by `scale`, and adds `shift` and half the canvas. Zooming keeps `scale`
 * between 10 and 500 and multiplies `shift` by the same factor, so the middle of the view stays
 * put: from 100 to 200, a shift of 50 becomes 100.
 */
const step = toPoint({ latitude: 1, longitude: 1 }).map((length, axis) => length - start[axis]);

/**
 * Draws the app's map in a page and lets it be moved and zoomed. A page that uses it defines `draw`, which
 * begins with `drawLand()` and ends with `mark(places)`; `show`, which also updates what is beside the map;
 * and `choose`, for a tapped place.
 */
export const MAP_SCRIPT = `
  const canvas = document.querySelector('canvas'), brush = canvas.getContext('2d');
  /** Pixels for each kilometre. */
  let scale = 110;
  let centre, city, shift = [0, 0];

  const listOf = (rows) => (Array.isArray(rows) ? rows.filter(Boolean) : []);
  /** Leaves out rows without a place. */
  const placed = (rows) => listOf(rows)
    .map((row) => ({ ...row, name: row.name ?? '', latitude: Number(row.latitude), longitude: Number(row.longitude) }))
    .filter(({ latitude, longitude }) => latitude && longitude);
  const readCity = (city) => ({
    lines: listOf(city?.lines).map(({ colour, stations }) => ({ colour, stations: placed(stations) })),
    landmarks: placed(city?.landmarks),
  });

  const [startX, startY] = ${JSON.stringify(start)}, [stepX, stepY] = ${JSON.stringify(step)};
  const kilometres = ({ latitude, longitude }) => [startX + longitude * stepX, startY + latitude * stepY];
  const fromCentre = (at) => at.map((length, axis) => length - kilometres(centre)[axis]);
  const size = () => [canvas.clientWidth, canvas.clientHeight];
  const onScreen = (at) => fromCentre(at).map((length, axis) => length * scale + shift[axis] + size()[axis] / 2);
  const away = (place) => Math.round(Math.hypot(...fromCentre(kilometres(place))) * 1000);

  // The server draws the land for one view, and some of it around that. Until the next picture has come, this one
  // moves and grows with the map.
  const AROUND = 0.4;
  let land, asked, waiting;
  function layLand() {
    const around = size().map((length) => length * AROUND), [x, y] = onScreen([0, 0]);
    const [width, height] = size().map((length) => Math.round(length * (1 + 2 * AROUND)));
    if (land) {
      const grown = scale / land.scale;
      land.picture.style.transform = 'translate(' + (x - land.x * grown) + 'px, ' + (y - land.y * grown) + 'px) scale(' + grown + ')';
    }
    const view = { x: x + around[0], y: y + around[1], scale, width, height };
    const address = 'land.svg?' + new URLSearchParams(view);
    if (address === asked) return;
    asked = address;
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      const picture = new Image();
      picture.onload = () => {
        if (address !== asked) return;
        land?.picture.remove();
        land = { ...view, picture };
        canvas.before(picture);
        layLand();
      };
      picture.src = address;
    }, land ? 80 : 0);
  }

  /** Boxes with a text or mark in them, as left, top, right and bottom. */
  let taken = [];
  const isFree = ([left, top, right, bottom], own) => taken.every((other) =>
    other === own || left > other[2] || right < other[0] || top > other[3] || bottom < other[1]);

  function write(text, x, y, colour) {
    brush.fillStyle = colour;
    brush.fillText(text, x, y);
  }
  /** Names of the land are left out where something else is written or marked. */
  function name(text, [x, y], colour) {
    brush.font = '11px "PingFang SC", "Noto Sans CJK SC", sans-serif';
    const half = brush.measureText(text).width / 2, box = [x - half, y - 11, x + half, y + 3];
    if (!isFree(box)) return;
    taken.push(box);
    brush.strokeStyle = '#fff';
    brush.lineWidth = 3;
    brush.strokeText(text, x, y);
    write(text, x, y, colour);
  }
  function disc([x, y], radius, colour, rim) {
    brush.beginPath();
    brush.arc(x, y, radius, 0, 7);
    brush.fillStyle = colour;
    brush.fill();
    if (rim) { brush.strokeStyle = rim; brush.lineWidth = 1.5; brush.stroke(); }
  }

  /** Returns whether there is a place around which to draw. */
  function drawLand() {
    const [width, height] = size();
    taken = [];
    canvas.width = width * devicePixelRatio;
    canvas.height = height * devicePixelRatio;
    brush.scale(devicePixelRatio, devicePixelRatio);
    brush.textAlign = 'center';
    if (!centre || !width) return false;
    if (!centre.latitude || !centre.longitude) {
      brush.font = '14px sans-serif';
      write('暂无位置信息', width / 2, height / 2, '#666');
      return false;
    }
    layLand();
    return true;
  }

  const BLUE = '#376dea', ORANGE = '#fb6041';
  let marks = [];
  /**
   * Marks places with their texts, the most important first. A mark that would cover another one is only a dot. The text
   * of a pin is above or below its place; other texts are on theirs.
   */
  function mark(wanted) {
    const spots = wanted.map(({ place }) => onScreen(kilometres(place)));
    taken = spots.map(([x, y]) => [x - 8, y - 8, x + 8, y + 8]);
    const own = [...taken];
    marks = wanted.map((one, index) => {
      const { text, isPin } = one, [x, y] = spots[index];
      brush.font = '600 12px "PingFang SC", "Noto Sans CJK SC", sans-serif';
      const half = Math.max(brush.measureText(text).width / 2 + 8, 12);
      const tops = isPin ? [y - 33, y + 9] : [y - 12];
      const box = tops.map((top) => [x - half, top, x + half, top + 24]).find((box) => isFree(box, own[index]));
      if (box) taken.push(box);
      return { ...one, spot: [x, y], box };
    });
    for (const { colour, stations } of city?.lines ?? []) {
      for (const station of stations) {
        const [x, y] = onScreen(kilometres(station));
        disc([x, y], 3.5, '#fff', colour);
        name(station.name, [x, y + 16], '${tints.label}');
      }
    }
    for (const place of city?.landmarks ?? []) name(place.name, onScreen(kilometres(place)), '${tints.label}');
    for (const { name: text, at, color } of ${JSON.stringify(sceneryNames)}) name(text, onScreen(at), color);
    marks.toReversed().forEach(drawMark);
  }
  function drawMark({ text, isPin, isChosen, spot: [x, y], box }) {
    const colour = isPin ? ORANGE : BLUE;
    if (!box || isPin) disc([x, y], 5, colour, '#fff');
    if (!box) return;
    const [left, top, right, bottom] = box, isFilled = isPin || isChosen;
    brush.beginPath();
    brush.roundRect(left, top, right - left, bottom - top, isPin ? 6 : 12);
    brush.fillStyle = isFilled ? colour : '#fff';
    brush.fill();
    brush.strokeStyle = colour;
    brush.lineWidth = 1.5;
    brush.stroke();
    brush.font = '600 12px "PingFang SC", "Noto Sans CJK SC", sans-serif';
    write(text, x, top + 16.5, isFilled ? '#fff' : colour);
  }
  const isOn = (x, y) => ({ isPin, spot, box = [spot[0] - 12, spot[1] - 12, spot[0] + 12, spot[1] + 12] }) =>
    !isPin && x > box[0] - 4 && x < box[2] + 4 && y > box[1] - 4 && y < box[3] + 4;

  const fingers = new Map();
  let hasMoved = false;
  const spread = () => { const [one, other] = [...fingers.values()]; return other ? Math.hypot(one[0] - other[0], one[1] - other[1]) : 0; };
  const zoom = (factor) => { const next = Math.min(Math.max(scale * factor, 10), 500); shift = shift.map((length) => length * next / scale); scale = next; draw(); };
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
    const hit = !hasMoved && marks.find(isOn(event.offsetX, event.offsetY));
    if (hit) choose(hit.place);
  };
  canvas.addEventListener('wheel', (event) => { event.preventDefault(); zoom(event.deltaY > 0 ? 0.85 : 1.18); }, { passive: false });
  addEventListener('resize', () => draw());
  fetch('${API}/openapi/combo/area/queryCityMap').then((answer) => answer.json()).then(({ result }) => { city = readCity(result); show(); });
`;
