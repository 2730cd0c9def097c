/*
 * Builds four map pages from one template; they differ in where the tabs stand, whether a list
 * follows and how a choice is told. A message from the app sets the centre, then the buildings,
 * then the kind, and only then looks up the chosen place, because that search depends on the other
 * three. Messages and choices both end in `show`, which draws the map and rebuilds tabs and list
 * from the shared `centre`, `kind` and `chosen`. Choices go back to the app through `tell`.
 */
import { MAP, MAP_SCRIPT, MAP_STYLE } from './drawnMap.ts';
import { webPage } from './layout.ts';

/**
 * Leaving everything out gives a map without tabs or list. `isPlain` is settled while the page is
 * built, since it writes other code into the script: the kind goes out as a bare name instead of
 * JSON, and a chosen place isn't told at all.
 */
type Layout = {
  /** Where the kinds of surroundings are chosen. Over the rest of a preview the app lays a button. */
  tabs?: 'top' | 'bottom';
  /** Lists the places under the map. */
  hasList?: boolean;
  /** Sends the app the name of the chosen kind as plain text. */
  isPlain?: boolean;
};

/**
 * The line saying that nothing is near is styled twice, because it sits at the foot of the map or,
 * where there is a list, inside the list. Neither rule may set `display`: that would override the
 * `hidden` attribute with which the script hides it.
 */
const STYLE = `<style>
  ${MAP_STYLE}
  nav { display: flex; height: 48px; flex: none; background: #fff; }
  nav button, #list button { width: auto; height: auto; border-radius: 0; background: none; color: #919499; text-align: left; }
  nav button { flex: 1; text-align: center; }
  nav button[aria-selected=true] { color: #376dea; font-weight: 600; }
  #list { flex: none; height: 40%; overflow: auto; padding: 0 15px; }
  #list button { display: flex; width: 100%; gap: 10px; justify-content: space-between; padding: 11px 0; border-bottom: 1px solid #e9ecf3; color: #333; }
  #list p { padding: 40px 0; text-align: center; }
  #map p { position: absolute; inset: auto 0 12px; width: fit-content; margin: auto; padding: 2px 12px; border-radius: 14px; background: #fff; font-size: 13px; }
</style>`;

/** A map with the surroundings of a place. The app sends the place, and hears which kind is chosen. */
const mapPage = ({ tabs, hasList = false, isPlain = false }: Layout) => {
  // The script looks for this element. Without it there are no kinds to choose, no zoom to the
  // nearest places and, unless there is a list, no line about finding nothing.
  const bar = tabs ? '<nav role="tablist"></nav>' : '';
  // The nearest nine places of a kind below 5000 metres are used. With tabs, the first `draw` that
  // finds any of a kind zooms instead of marking: to all of them beside a list, otherwise to the
  // first two. On a map 400 wide, a mark at x = 380 is 180 from the middle, where 200 - 56 = 144
  // is allowed, so the factor is 144 / 180 = 0.8. The cap of 1 keeps this step from zooming in.
  // `known` must stay undefined until data is there, as an empty array already reads as "none
  // within 5 km".
  return webPage(
    '地图',
    `${STYLE}${tabs === 'top' ? bar : ''}${MAP}${tabs === 'bottom' ? bar : ''}${
      hasList ? '<div id="list"></div>' : ''
    }`,
    `
  ${MAP_SCRIPT}
  const REACH = 5000, KINDS = ['周边楼盘', '地铁站', '地标'];
  const bar = document.querySelector('nav'), list = find('list');
  const none = Object.assign(document.createElement('p'), { hidden: true });
  if (bar && !list) find('map').append(none);
  let buildings, kind = KINDS[0], chosen;

  const stations = () => [...new Map(city.lines.flatMap((line) => line.stations).map((one) => [one.metroStationId, one])).values()];
  /** Undefined as long as they aren't known. */
  const known = () => ({ 周边楼盘: buildings, 地铁站: city && stations(), 地标: city?.landmarks })[kind];
  const places = () => (known() ?? [])
    .filter((place) => away(place) < REACH)
    .sort((one, other) => away(one) - away(other))
    .slice(0, 9);

  /** Room at the edges of the map for half of a mark. */
  const EDGES = [56, 16];
  /** Zooms out until these places are in sight. */
  const bringIn = (wanted) => zoom(Math.min(1, ...wanted.flatMap((place) =>
    onScreen(kilometres(place)).map((at, axis) => (size()[axis] / 2 - EDGES[axis]) / Math.abs(at - size()[axis] / 2)))));

  /** Kinds whose places have been in sight. */
  const seen = new Set();
  function draw() {
    if (!drawLand()) return;
    const near = places();
    if (bar && near.length && !seen.has(kind)) {
      seen.add(kind);
      return bringIn(list ? near : near.slice(0, 2));
    }
    // Numbers stand for the names in the list, if there is one.
    const marks = near.map((place, index) => {
      const isChosen = place === chosen;
      return { place, isChosen, text: list && !isChosen ? String(index + 1) : place.name };
    });
    mark([{ place: centre, text: centre.name, isPin: true }, ...marks.sort((one, other) => other.isChosen - one.isChosen)]);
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
    if (!centre) return;
    const unknown = kind === KINDS[0] ? '暂无周边楼盘信息' : '正在加载' + kind;
    none.textContent = known() ? '5公里内没有' + kind : unknown;
    none.hidden = !centre.latitude || !!places().length;
    if (!list) return;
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
    list.replaceChildren(...rows, none);
  }

  // Beside a list, only buildings are worth telling: the app opens their houses.
  function choose(place) {
    chosen = place;
    show();
    ${isPlain ? '' : 'if (kind === KINDS[0] || !list) tell(JSON.stringify(place));'}
  }

  hear((said) => {
    const { name = said.gardenName, latitude = said.gardenLatitude, longitude = said.gardenLongitude } = said.gardenInfo ?? {};
    centre = { name: String(name ?? '').split(/[,，]/)[0], latitude: Number(latitude), longitude: Number(longitude) };
    // Only a house brings the buildings around it.
    buildings = said.entrance === 'RENT' ? placed(said.infoList) : undefined;
    if (KINDS.includes(said.tabText)) kind = said.tabText;
    else if (!buildings?.length) kind = KINDS[1];
    chosen = said.selectedItem && places().find((place) => place.name === said.selectedItem.name);
    show();
  });
  show();
`,
  );
};

/**
 * The strings are built once, when the module loads, and the place arrives later by message.
 * Beside a list, nearby marks carry 1 to 9 to match its rows, except the chosen one, which shows
 * its name.
 */
export const mapPages = {
  /** On the detail of a house. */
  '/mobile/davur/davurMap.html': mapPage({ tabs: 'bottom' }),
  '/mobile/davur/davurMapDetail.html': mapPage({ tabs: 'top', hasList: true }),
  /** For the meeting place of a viewing. */
  '/mobile/davur/mapDavurNavagate.html': mapPage({}),
  /** On the details of buildings and outlets. */
  '/mobile/davur/mapDavur.html': mapPage({ tabs: 'top', isPlain: true }),
};
