import type { MapPlace, MapRoomLevel } from '../../../app/domain/mapPlaces';
import type { MapRoomQuery } from './mapRoomQuery';

/** A level is shown from this scale on. */
type Step = readonly [level: MapRoomLevel, from: number];

const byArea: Step[] = [
  ['REGION', 0],
  ['BUSINESS', 16],
  ['GARDEN', 75],
];
/** METRO_LINE marks the stations of a line, METRO_STATION the buildings around a station. */
const byMetro: Step[] = [
  ['METRO_LINE', 0],
  ['METRO_STATION', 75],
];

/** What to mark inside a place that was searched by name. */
const inside: Record<MapPlace['mapRoomLevelEnum'], MapRoomLevel> = {
  REGION: 'BUSINESS',
  BUSINESS: 'GARDEN',
  GARDEN: 'GARDEN',
  METRO_LINE: 'METRO_LINE',
  METRO_STATION: 'METRO_STATION',
  LANDMARK: 'GARDEN',
};

const stepsOf = ({ lineIds, searchParams }: MapRoomQuery) =>
  lineIds?.length || searchParams?.mapRoomLevelEnum.startsWith('METRO') ? byMetro : byArea;

/** The level at which the houses of a new query first show. */
export const openingLevel = ({ searchParams, mapRoomLevelEnum }: MapRoomQuery): MapRoomLevel =>
  searchParams
    ? inside[searchParams.mapRoomLevelEnum]
    : mapRoomLevelEnum === 'LANDMARK'
      ? 'GARDEN'
      : mapRoomLevelEnum;

export const levelAt = (scale: number, query: MapRoomQuery) =>
  stepsOf(query).findLast(([, from]) => scale >= from)![0];

/** The scales at which a level shows. They begin a little above its limit, so that its marks have room. */
export function scalesOf(level: MapRoomLevel, query: MapRoomQuery): [least: number, most: number] {
  const steps = stepsOf(query);
  const index = steps.findIndex(([name]) => name === level);
  return [Math.max(steps[index][1] * 1.2, 5), (steps[index + 1]?.[1] ?? 300) * 0.95];
}

/** The scale after a tap on a mark of this level. */
export const scaleInside = (level: MapRoomLevel) => (level === 'REGION' ? 26 : 215);
