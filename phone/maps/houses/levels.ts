import type { MapPlace, MapRoomLevel } from '../../../app/domain/mapPlaces';
import type { MapRoomQuery } from './mapRoomQuery';

/** A level with the first scale at which it has room. */
type Step = readonly [level: MapRoomLevel, from: number];

const byArea: Step[] = [
  ['REGION', 0],
  ['BUSINESS', 16],
  ['GARDEN', 75],
];
/** The level of a line marks its stations, the level of a station the buildings around. */
const byMetro: Step[] = [
  ['METRO_LINE', 0],
  ['METRO_STATION', 75],
];

/** What is marked inside a place that was found by its name. */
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

/** The level at which a new query is first shown. */
export const openingLevel = ({ searchParams, mapRoomLevelEnum }: MapRoomQuery): MapRoomLevel =>
  searchParams
    ? inside[searchParams.mapRoomLevelEnum]
    : mapRoomLevelEnum === 'LANDMARK'
      ? 'GARDEN'
      : mapRoomLevelEnum;

/** The level that belongs to a scale. */
export const levelAt = (scale: number, query: MapRoomQuery) =>
  stepsOf(query).findLast(([, from]) => scale >= from)![0];

/** The scales at which a level is shown. Marks need some more room than the least. */
export function scalesOf(level: MapRoomLevel, query: MapRoomQuery): [least: number, most: number] {
  const steps = stepsOf(query);
  const index = steps.findIndex(([name]) => name === level);
  return [Math.max(steps[index][1] * 1.2, 5), (steps[index + 1]?.[1] ?? 300) * 0.95];
}

/** Where a tap on a mark of this level leads. */
export const scaleInside = (level: MapRoomLevel) => (level === 'REGION' ? 26 : 170);
