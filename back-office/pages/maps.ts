import { MAP, MAP_SCRIPT, MAP_STYLE } from './drawnMap.ts';
import { webPage } from './layout.ts';

type Layout = {
  /** Where the kinds of surroundings are chosen. Over the rest of a preview the app lays a button. */
  tabs?: 'top' | 'bottom';
  /** Lists the places under the map. */
  hasList?: boolean;
  /** Sends the app the name of the chosen kind as plain text. */
  isPlain?: boolean;
};

const STYLE = `<style>
  ${MAP_STYLE}
  nav { display: flex; height: 48px; flex: none; background: #fff; }
  nav button, #list button { width: auto; height: auto; border-radius: 0; background: none; color: #919499; text-align: left; }
  nav button { flex: 1; text-align: center; }
  nav button[aria-selected=true] { color: #376dea; font-weight: 600; }
  #list { flex: none; height: 40%; overflow: auto; padding: 0 15px; }
  #list button { display: flex; width: 100%; gap: 10px; justify-content: space-between; padding: 11px 0; border-bottom: 1px solid #e9ecf3; color: #333; }
  #list p { padding: 40px 0; text-align: center; }
</style>`;

/** A map with the surroundings of a place. The app sends the place, and hears which kind is chosen. */
const mapPage = ({ tabs, hasList = false, isPlain = false }: Layout) => {
  const bar = tabs ? '<nav role="tablist"></nav>' : '';
  return webPage(
    '地图',
    `${STYLE}${tabs === 'top' ? bar : ''}${MAP}${tabs === 'bottom' ? bar : ''}${
      hasList ? '<div id="list"></div>' : ''
    }`,
    `
  ${MAP_SCRIPT}
  const REACH = 5000, KINDS = ['周边楼盘', '地铁站', '地标'];
  const bar = document.querySelector('nav'), list = find('list');
  let buildings = [], kind = KINDS[0], chosen;

  const stations = () => [...new Map((city?.lines ?? []).flatMap((line) => line.stations).map((one) => [one.metroStationId, one])).values()];
  const places = () => ({ 周边楼盘: buildings, 地铁站: stations(), 地标: city?.landmarks ?? [] })[kind]
    .filter((place) => away(place) < REACH)
    .sort((one, other) => away(one) - away(other))
    .slice(0, 9);

  function draw() {
    if (!drawLand()) return;
    // Numbers stand for the names in the list, if there is one.
    const marks = places().map((place, index) => {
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

  // Beside a list, only buildings are worth telling: the app opens their houses.
  function choose(place) {
    chosen = place;
    show();
    ${isPlain ? '' : 'if (kind === KINDS[0] || !list) tell(JSON.stringify(place));'}
  }

  hear((said) => {
    const { name = said.gardenName, latitude = said.gardenLatitude, longitude = said.gardenLongitude } = said.gardenInfo ?? {};
    centre = { name: String(name ?? '').split(/[,，]/)[0], latitude: Number(latitude), longitude: Number(longitude) };
    buildings = placed(said.infoList);
    if (KINDS.includes(said.tabText)) kind = said.tabText;
    else if (!buildings.length) kind = KINDS[1];
    chosen = said.selectedItem && places().find((place) => place.name === said.selectedItem.name);
    show();
  });
  show();
`,
  );
};

export const mapPages = {
  /** On the detail of a house. */
  '/mobile/davur/davurMap.html': mapPage({ tabs: 'bottom' }),
  '/mobile/davur/davurMapDetail.html': mapPage({ tabs: 'top', hasList: true }),
  /** For the meeting place of a viewing. */
  '/mobile/davur/mapDavurNavagate.html': mapPage({}),
  /** On the details of buildings and outlets. */
  '/mobile/davur/mapDavur.html': mapPage({ tabs: 'top', isPlain: true }),
};
