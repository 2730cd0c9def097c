/*
 * Makes answers about places fit to draw: coordinates become numbers, and what can't be placed is
 * dropped. Both readers go through `named`, which builds on `placed`, so the same rule holds for
 * stations, landmarks and marks.
 */
import type { HouseMark } from '../../app/domain/mapPlaces';
import type { CityMap } from '../../app/domain/replies/places';
import { listOf } from '../listOf';
import type { Spot } from './geometry/projection';

/** Leaves out what has no position. */
const placed = <Place extends Spot>(places: readonly Place[] | null | undefined) =>
  listOf(places)
    .map((place) => ({ ...place, latitude: Number(place.latitude), longitude: Number(place.longitude) }))
    .filter(({ latitude, longitude }) => latitude && longitude);

/**
 * A missing name becomes an empty text, so the place itself is kept.
 */
const named = <Place extends Spot & { name: string }>(places: readonly Place[] | null | undefined) =>
  placed(places).map((place) => ({ ...place, name: String(place.name ?? '') }));

/** Repairs incomplete answers: a region or line with missing parts must not cost the broker the whole map. */
export const readCity = (city: CityMap | null): CityMap => ({
  regions: listOf(city?.regions).map((region) => ({
    ...region,
    outline: placed(
      listOf(region.outline).map((corner) => ({ latitude: corner?.[0], longitude: corner?.[1] })),
    ).map(({ latitude, longitude }) => [latitude, longitude]),
  })),
  lines: listOf(city?.lines)
    .map((line) => ({ ...line, stations: named(line.stations) }))
    .filter(({ stations }) => stations.length),
  landmarks: named(city?.landmarks),
});

/**
 * Counts must be numbers because others add and compare them: 0 + '12' would give the text 012. An
 * unreadable count becomes 0, an unreadable or zero price null.
 */
export const readMarks = (marks: readonly HouseMark[] | null): HouseMark[] =>
  named(marks).map((mark) => ({
    ...mark,
    roomCount: Number(mark.roomCount) || 0,
    minUnitPrice: Number(mark.minUnitPrice) || null,
  }));
