import { API } from '../request.ts';
import { webPage } from './layout.ts';

type Layout = {
  /** Where the kinds of surroundings are chosen. The app lays a tap area of its own over the rest of a preview. */
  tabs?: 'top' | 'bottom';
  /** Lists the places under the map. */
  hasList?: boolean;
  /** Says the name of the chosen kind bare. */
  isPlain?: boolean;
};

const STYLE = `<style>
  html, body { height: 100%; }
  body { display: flex; flex-direction: column; overflow: hidden; background: #fff; }
  #map { flex: 1; min-height: 0; position: relative; }
  canvas { position: absolute; inset: 0; width: 100%; height: 100%; touch-action: none; }
  nav { display: flex; height: 48px; flex: none; background: #fff; }
  nav button, #list button { width: auto; height: auto; border-radius: 0; background: none; color: #919499; text-align: left; }
  nav button { flex: 1; text-align: center; }
  nav button[aria-selected=true] { color: #376dea; font-weight: 600; }
  #list { flex: none; height: 40%; overflow: auto; padding: 0 15px; }
  #list button { display: flex; width: 100%; gap: 10px; justify-content: space-between; padding: 11px 0; border-bottom: 1px solid #e9ecf3; color: #333; }
  #list p { padding: 40px 0; text-align: center; }
</style>`;

/** A place on a drawn map, with what lies around it. The app says which, and hears what is chosen. */
const mapPage = ({ tabs, hasList = false, isPlain = false }: Layout) => {
  const bar = tabs ? '<nav role="tablist"></nav>' : '';
  return webPage(
    '地图',
    `${STYLE}${tabs === 'top' ? bar : ''}<div id="map"><canvas></canvas></div>${tabs === 'bottom' ? bar : ''}${
      hasList ? '<div id="list"></div>' : ''
    }`,
    `
  const REACH = 5000, METRES = 111320, KINDS = ['周边楼盘', '地铁站', '地标'];
  const canvas = document.querySelector('canvas'), brush = canvas.getContext('2d');
  const bar = document.querySelector('nav'), list = find('list');
  let centre, buildings = [], city, kind = KINDS[0], chosen, scale = 0.09, shift = [0, 0];

  const metres = ({ latitude, longitude }) => [
    (longitude - centre.longitude) * METRES * Math.cos((centre.latitude * Math.PI) / 180),
    (centre.latitude - latitude) * METRES,
  ];
  const point = (place) => metres(place).map((length, axis) =>
    length * scale + shift[axis] + [canvas.clientWidth, canvas.clientHeight][axis] / 2);
  const away = (place) => Math.round(Math.hypot(...metres(place)));
  const stations = () => [...new Map((city?.lines ?? []).flatMap((line) => line.stations).map((one) => [one.metroStationId, one])).values()];
  const places = () => ({ 周边楼盘: buildings, 地铁站: stations(), 地标: city?.landmarks ?? [] })[kind]
    .filter((place) => Number(place.latitude) && away(place) < REACH)
    .sort((one, other) => away(one) - away(other))
    .slice(0, 9);

  function write(text, [x, y], colour, size = 12) {
    brush.font = size + 'px "PingFang SC", "Noto Sans CJK SC", sans-serif';
    brush.textAlign = 'center';
    brush.lineWidth = 3;
    brush.strokeStyle = '#fff';
    brush.strokeText(text, x, y);
    brush.fillStyle = colour;
    brush.fillText(text, x, y);
  }
  function way(spots, isClosed) {
    brush.beginPath();
    spots.forEach((spot, index) => brush[index ? 'lineTo' : 'moveTo'](...point(spot)));
    if (isClosed) brush.closePath();
  }
  function disc([x, y], radius, colour) {
    brush.beginPath();
    brush.arc(x, y, radius, 0, 7);
    brush.fillStyle = colour;
    brush.fill();
  }

  // Nobody knows them here, so they run straight.
  function streets(width, height) {
    const step = 500 * scale;
    brush.strokeStyle = '#fff';
    brush.lineWidth = Math.max(step / 10, 1);
    brush.beginPath();
    for (let x = (width / 2 + shift[0]) % step; x < width; x += step) { brush.moveTo(x, 0); brush.lineTo(x, height); }
    for (let y = (height / 2 + shift[1]) % step; y < height; y += step) { brush.moveTo(0, y); brush.lineTo(width, y); }
    brush.stroke();
  }

  function draw() {
    const { clientWidth: width, clientHeight: height } = canvas;
    canvas.width = width * devicePixelRatio;
    canvas.height = height * devicePixelRatio;
    brush.scale(devicePixelRatio, devicePixelRatio);
    brush.fillStyle = '#eef1f6';
    brush.fillRect(0, 0, width, height);
    if (!centre) return;
    if (!centre.latitude || !centre.longitude) return write('暂无位置信息', [width / 2, height / 2], '#888', 14);
    streets(width, height);
    for (const { outline } of city?.regions ?? []) {
      way(outline.map(([latitude, longitude]) => ({ latitude, longitude })), true);
      brush.strokeStyle = '#c9d2e2';
      brush.lineWidth = 1;
      brush.stroke();
    }
    for (const { colour, stations } of city?.lines ?? []) {
      way(stations);
      brush.strokeStyle = colour;
      brush.lineWidth = 3;
      brush.stroke();
      stations.forEach((station) => disc(point(station), 3, colour));
    }
    places().forEach((place, index) => {
      const [x, y] = point(place);
      disc([x, y], 11, place === chosen ? '#fb6041' : '#376dea');
      brush.fillStyle = '#fff';
      brush.font = 'bold 12px sans-serif';
      brush.textAlign = 'center';
      brush.fillText(index + 1, x, y + 4);
      if (place === chosen || !list) write(place.name, [x, y + 26], '#333');
    });
    const [x, y] = point(centre);
    disc([x, y], 9, '#fff');
    disc([x, y], 7, '#fb6041');
    write(centre.name, [x, y - 15], '#333', 14);
  }

  function show() {
    draw();
    bar?.replaceChildren(...KINDS.map((name) => {
      const button = document.createElement('button');
      button.textContent = name;
      button.role = 'tab';
      button.ariaSelected = name === kind;
      button.onclick = () => { kind = name; chosen = undefined; show(); tell(${isPlain ? 'name' : 'JSON.stringify({ tabText: name })'}); };
      return button;
    }));
    if (!list || !centre) return;
    const rows = places().map((place, index) => {
      const row = document.createElement('button');
      const [name, note] = [document.createElement('span'), document.createElement('span')];
      name.textContent = index + 1 + '  ' + place.name;
      note.className = 'quiet';
      note.textContent = (place.roomAmount ? place.roomAmount + '套  ' : '') + away(place) + '米';
      row.append(name, note);
      row.onclick = () => choose(place);
      return row;
    });
    const none = document.createElement('p');
    none.textContent = '5公里内没有' + kind;
    list.replaceChildren(...(rows.length ? rows : [none]));
  }

  // The app opens the houses of a building; everything else is only looked at.
  function choose(place) {
    chosen = place;
    show();
    ${isPlain ? '' : 'if (kind === KINDS[0] || !list) tell(JSON.stringify(place));'}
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
    if (hasMoved || !centre) return;
    const hit = places().find((place) => { const [x, y] = point(place); return Math.hypot(x - event.offsetX, y - event.offsetY) < 18; });
    if (hit) choose(hit);
  };
  canvas.addEventListener('wheel', (event) => { event.preventDefault(); zoom(event.deltaY > 0 ? 0.85 : 1.18); }, { passive: false });
  addEventListener('resize', draw);

  hear((said) => {
    const { name = said.gardenName, latitude = said.gardenLatitude, longitude = said.gardenLongitude } = said.gardenInfo ?? {};
    centre = { name: String(name ?? '').split(/[,，]/)[0], latitude: Number(latitude), longitude: Number(longitude) };
    buildings = said.infoList ?? [];
    if (KINDS.includes(said.tabText)) kind = said.tabText;
    else if (!buildings.length) kind = KINDS[1];
    chosen = said.selectedItem && places().find((place) => place.name === said.selectedItem.name);
    show();
  });
  fetch('${API}/openapi/combo/area/queryCityMap').then((answer) => answer.json()).then(({ result }) => { city = result; show(); });
  show();
`,
  );
};

export const mapPages = {
  /** On the detail of a house */
  '/mobile/davur/davurMap.html': mapPage({ tabs: 'bottom' }),
  '/mobile/davur/davurMapDetail.html': mapPage({ tabs: 'top', hasList: true }),
  /** A place to meet */
  '/mobile/davur/mapDavurNavagate.html': mapPage({}),
  /** On the details of buildings and outlets */
  '/mobile/davur/mapDavur.html': mapPage({ tabs: 'top', isPlain: true }),
};
