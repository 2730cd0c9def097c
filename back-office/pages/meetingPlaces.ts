/*
 * Builds the page where a meeting place is picked from gardens and metro stations, which are
 * written into its script when the module loads. A message brings the houses of a viewing; those
 * with the same title become one. The map then moves to the selected location if one was sent,
 * else to the first house, else to the first place. `choose` goes through `moveTo`, which resets
 * the shift and redraws map and list around the same `centre`. The button is disabled until a
 * place is chosen, and then sends it as JSON.
 */
import { gardens, shortName } from '../geography/gardens.ts';
import { metroStations } from '../geography/metro.ts';
import { MAP, MAP_SCRIPT, MAP_STYLE } from './drawnMap.ts';
import { webPage } from './layout.ts';

/**
 * The page tells places apart by title, both to highlight the chosen row and to avoid marking the
 * chosen place twice, so titles should be unique. Without search words it lists places under 3000
 * metres, but at least the nearest six: of distances 500, 2900, 3100, 4000, 5000, 6000 and 7000 it
 * shows the first six. Search words are matched against all titles instead. Both ways stop at 30
 * rows.
 */
const places = [
  ...gardens.map((garden) => ({ title: `${shortName(garden)}大堂`, ...pointOf(garden) })),
  ...metroStations.map((station) => ({ title: `${station.name}地铁站`, ...pointOf(station) })),
];

/**
 * Written as a function declaration because `places` above calls it while the module loads; a
 * constant arrow function wouldn't be ready by then.
 */
function pointOf({ latitude, longitude }: { latitude: number; longitude: number }) {
  // Picks out two fields so that the rest of a garden or station isn't written into the page.
  return { latitude, longitude };
}

const STYLE = `<style>
  ${MAP_STYLE}
  .search { padding: 10px 15px; background: #fff; }
  input { width: 100%; height: 36px; padding: 0 15px; border: 0; border-radius: 18px; background: #f4f5f8; font: inherit; outline: 0; }
  #list { flex: none; height: 44%; overflow: auto; }
  #list div { display: flex; justify-content: space-between; gap: 12px; padding: 11px 15px; border-top: 1px solid #e9ecf3; cursor: pointer; }
  #list .chosen { color: #376dea; }
  footer { padding: 10px 15px; background: #fff; }
  button:disabled { background: #c3c3c3; }
</style>`;

/** A map where the broker chooses the place to meet his customer, near the houses of the viewing. */
export const meetingPlacePage = webPage(
  '见面地点',
  `${STYLE}
  ${MAP}
  <div class="search"><input id="words" placeholder="搜索地点" maxlength="30"></div>
  <div id="list"></div>
  <footer><button id="done" disabled>确定</button></footer>`,
  `
  ${MAP_SCRIPT}
  const places = ${JSON.stringify(places)};
  /** Metres within which a place is suggested before he searches. If hardly any is, the nearest ones are. */
  const NEAR = 3000, LEAST = 6;
  let houses = [], chosen;
  const near = () => places.toSorted((one, other) => away(one) - away(other));

  function draw() {
    if (!drawLand()) return;
    const others = near().slice(0, 14).filter(({ title }) => title !== chosen?.title);
    mark([
      ...(chosen ? [{ place: chosen, text: chosen.title, isChosen: true }] : []),
      ...houses.map((house) => ({ place: house, text: house.title, isPin: true })),
      ...others.map((place) => ({ place, text: place.title })),
    ]);
  }

  function drawList() {
    const words = find('words').value.trim();
    const found = near()
      .filter((place, index) => (words ? place.title.includes(words) : index < LEAST || away(place) < NEAR))
      .slice(0, 30);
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

  function show() {
    draw();
    drawList();
  }

  function moveTo(place) {
    centre = place;
    shift = [0, 0];
    show();
  }

  function choose(place) {
    chosen = place;
    find('done').disabled = false;
    moveTo(place);
  }

  hear(({ locations, selectLocation }) => {
    const towers = placed(locations).map((house) => ({
      title: String(house.gardenName ?? '').split(/[,，]/)[0] + (house.buildingName ?? ''),
      latitude: house.latitude,
      longitude: house.longitude,
    }));
    houses = [...new Map(towers.map((tower) => [tower.title, tower])).values()];
    if (selectLocation) return choose({ ...selectLocation, title: selectLocation.gardenName });
    moveTo(houses[0] ?? places[0]);
  });
  find('words').oninput = drawList;
  find('done').onclick = () => tell(JSON.stringify(chosen));
  moveTo(places[0]);
`,
);
