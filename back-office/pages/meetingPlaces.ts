import { gardens, shortName } from '../geography/gardens.ts';
import { metroStations } from '../geography/metro.ts';
import { webPage } from './layout.ts';

const places = [
  ...gardens.map((garden) => ({ title: `${shortName(garden)}大堂`, ...pointOf(garden) })),
  ...metroStations.map((station) => ({ title: `${station.name}地铁站`, ...pointOf(station) })),
];

function pointOf({ latitude, longitude }: { latitude: number; longitude: number }) {
  return { latitude, longitude };
}

const STYLE = `<style>
  html, body { height: 100%; }
  body { display: flex; flex-direction: column; }
  svg { flex: none; width: 100%; height: 44vh; background: #eef3ea; touch-action: manipulation; }
  svg text { font-size: 12px; fill: #333; text-anchor: middle; paint-order: stroke; stroke: #fff; stroke-width: 3px; }
  svg g { cursor: pointer; }
  .search { padding: 10px 15px; background: #fff; }
  input { width: 100%; height: 36px; padding: 0 15px; border: 0; border-radius: 18px; background: #f4f5f8; font: inherit; outline: 0; }
  #list { flex: 1; overflow: auto; background: #fff; }
  #list div { display: flex; justify-content: space-between; gap: 12px; padding: 11px 15px; border-top: 1px solid #e9ecf3; cursor: pointer; }
  #list .chosen { color: #376dea; }
  footer { padding: 10px 15px; background: #fff; }
  button:disabled { background: #c3c3c3; }
</style>`;

/** A map of the houses of a viewing and of places around them, one of which the broker chooses to meet the customer. */
export const meetingPlacePage = webPage(
  '见面地点',
  `${STYLE}
  <svg id="map" viewBox="0 0 375 300" preserveAspectRatio="xMidYMid slice"></svg>
  <div class="search"><input id="words" placeholder="搜索地点" maxlength="30"></div>
  <div id="list"></div>
  <footer><button id="done" disabled>确定</button></footer>`,
  `
  const places = ${JSON.stringify(places)};
  let houses = [], chosen = null;
  const centre = () => chosen ?? houses[0] ?? places[0];
  const away = (place) => Math.hypot(place.latitude - centre().latitude, (place.longitude - centre().longitude) * 0.92) * 111320;
  const near = () => places.toSorted((one, other) => away(one) - away(other));
  const spread = 0.03;
  const spot = ({ latitude, longitude }, { latitude: north, longitude: east }) =>
    [187 + ((longitude - east) * 0.92 * 300) / spread, 150 - ((latitude - north) * 300) / spread];
  const element = (name, fields, text = '') => {
    const made = document.createElementNS('http://www.w3.org/2000/svg', name);
    for (const field in fields) made.setAttribute(field, fields[field]);
    made.textContent = text;
    return made;
  };
  let middle;

  function drawMap() {
    const streets = Array.from({ length: 9 }, (_, index) => index * 48 - 4).flatMap((at) => [
      element('path', { d: 'M' + at + ' 0L' + (at + 30) + ' 300', stroke: '#fff', 'stroke-width': at % 3 ? 5 : 10 }),
      element('path', { d: 'M0 ' + at + 'L375 ' + (at - 14), stroke: '#fff', 'stroke-width': at % 5 ? 4 : 9 }),
    ]);
    const pins = [...near().slice(0, 14).reverse().map((place) => [place, '#5080ef']), ...houses.map((house) => [house, '#fb6041'])];
    find('map').replaceChildren(...streets, ...pins.map(([place, colour]) => {
      const [x, y] = spot(place, middle);
      const pin = element('g', {});
      const isChosen = chosen && place.title === chosen.title;
      pin.append(element('circle', { cx: x, cy: y, r: isChosen ? 10 : 6, fill: colour, stroke: '#fff', 'stroke-width': 2 }));
      pin.append(element('text', { x, y: y - 12 }, place.title));
      pin.onclick = () => choose(place);
      return pin;
    }));
  }

  function drawList() {
    const words = find('words').value.trim();
    const found = near().filter(({ title }) => title.includes(words)).slice(0, 30);
    find('list').replaceChildren(...found.map((place) => {
      const row = document.createElement('div');
      row.className = chosen?.title === place.title ? 'chosen' : '';
      const name = document.createElement('span');
      name.textContent = place.title;
      const distance = document.createElement('span');
      distance.className = 'quiet';
      distance.textContent = Math.round(away(place)) + '米';
      row.append(name, distance);
      row.onclick = () => choose(place);
      return row;
    }));
  }

  function choose(place) {
    chosen = place;
    middle = place;
    find('done').disabled = false;
    drawMap();
    drawList();
  }

  hear(({ locations, selectLocation }) => {
    houses = (locations ?? []).filter(({ latitude }) => latitude).map((house) => ({
      title: house.gardenName.split(/[,，]/)[0] + (house.buildingName ?? ''),
      latitude: house.latitude,
      longitude: house.longitude,
    }));
    if (selectLocation) return choose({ ...selectLocation, title: selectLocation.gardenName });
    middle = centre();
    drawMap();
    drawList();
  });
  find('words').oninput = drawList;
  find('done').onclick = () => tell(JSON.stringify(chosen));
  middle = centre();
  drawMap();
  drawList();
`,
);
