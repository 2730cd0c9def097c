/*
 * Answers what the map of houses shows: the marks for the chosen level or place, and the places
 * that fit a typed name. Both take candidates from `places`, get the houses from `findHouses` and
 * join the two in `counted` through the buildings of each place. A place found by name can come
 * back as `searchParams`, and the map then marks what is inside it.
 */
import type { MapPlace, MapRoomLevel } from '../../../app/domain/mapPlaces.ts';
import { type Answers, type Posted, type Queried, withRight } from '../../answers.ts';
import { entryIn } from '../../tables/entries.ts';
import { isPartOf } from '../../tables/matching.ts';
import { findHouses } from '../lists/pages.ts';
import type { House } from '../stock/house.ts';
import { type Place, places } from './places.ts';

/** What the map marks, by how much of a place the broker has chosen. */
const marked: Record<MapRoomLevel, MapRoomLevel> = {
  REGION: 'REGION',
  BUSINESS: 'BUSINESS',
  GARDEN: 'GARDEN',
  METRO_LINE: 'METRO_STATION',
  METRO_STATION: 'GARDEN',
};

/** What the map marks inside a place that was searched by name. */
const markedInside: Record<MapPlace['mapRoomLevelEnum'], MapRoomLevel> = {
  REGION: 'BUSINESS',
  BUSINESS: 'GARDEN',
  GARDEN: 'GARDEN',
  METRO_LINE: 'METRO_STATION',
  METRO_STATION: 'GARDEN',
  LANDMARK: 'GARDEN',
};

/** Adds to each place how many of the houses are there, and the lowest unit price. */
function counted<Some extends Place>(chosen: Some[], houses: House[]) {
  // Grouped by building once, so that each place only looks up its own buildings. A building that
  // belongs to two places counts in both.
  const inGarden = new Map<string, House[]>();
  for (const house of houses) {
    inGarden.set(house.garden.gardenId, [...(inGarden.get(house.garden.gardenId) ?? []), house]);
  }
  return chosen.map(({ gardenIds, ...place }) => {
    const here = gardenIds.flatMap((id) => inGarden.get(id) ?? []);
    // `Math.min` of nothing is Infinity, so a place without houses gets null.
    const minUnitPrice = here.length ? Math.min(...here.map(({ unitPrice }) => unitPrice)) : null;
    return { ...place, roomCount: here.length, minUnitPrice };
  });
}

function marks(ask: Posted<'/security/room/room/queryMapRoom'>) {
  const { searchParams, mapRoomLevelEnum, ...query } = ask.body;
  // Both id and level must agree, so an equal id on another level doesn't count.
  const found = places.find(
    ({ id, mapRoomLevelEnum: level }) => id === searchParams?.id && level === searchParams.mapRoomLevelEnum,
  );
  // Ends here so that an empty `gardenIds` doesn't reach `findHouses` as a filter.
  if (found && !found.gardenIds.length) return [];

  // A searched REGION opens to its business areas, while the level REGION without a place marks
  // the regions themselves. An unknown level also gives regions.
  const level = found
    ? markedInside[found.mapRoomLevelEnum]
    : (entryIn(marked, mapRoomLevelEnum) ?? 'REGION');
  // A searched line limits the stations to its own, in place of the lines in the query.
  const lines = found?.mapRoomLevelEnum === 'METRO_LINE' ? [found.id] : (query.lineIds ?? []);
  const isShown = (place: Place): place is Place & { mapRoomLevelEnum: MapRoomLevel } =>
    place.mapRoomLevelEnum === level &&
    (level !== 'METRO_STATION' || !lines.length || place.lineIds.some((id) => lines.includes(id)));
  // The buildings of the place replace any `gardenIds` that the query has.
  const houses = findHouses(ask, found ? { ...query, gardenIds: found.gardenIds } : query);
  return counted(places.filter(isShown), houses).filter(({ roomCount }) => roomCount > 0);
}

function placesNamed(ask: Queried<'/security/room/room/queryMapRoomByKeyWord'>) {
  const { keyword = '', ...query } = ask.query;
  const named = places.filter(({ name }) => isPartOf(name, keyword));
  // Places without houses stay in, with a count of 0 and no price, unlike in `marks`.
  return counted(named, findHouses(ask, query));
}

export const mapAnswers: Answers = {
  'POST /security/room/room/queryMapRoom': withRight('KIV_ROOM_SELECT', marks),
  'GET /security/room/room/queryMapRoomByKeyWord': withRight('KIV_ROOM_SELECT', placesNamed),
};
