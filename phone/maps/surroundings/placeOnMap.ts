/*
 * Takes the name and position of a building from a house's fields, in the form that the map's
 * marks need.
 */
import { firstName } from '../../../app/domain/houses/names';
import type { House } from './useSurroundings';

export type PlaceOnMap = House & {
  gardenName?: string;
  gardenLatitude?: number | string | null;
  gardenLongitude?: number | string | null;
};

/** The position of the house's building, if it is known. */
export function spotOf({ gardenName, gardenLatitude, gardenLongitude }: PlaceOnMap) {
  // Number turns null into 0 and a missing or unreadable value into NaN. Both are falsy, so either
  // one makes the whole position unknown.
  const [latitude, longitude] = [Number(gardenLatitude), Number(gardenLongitude)];
  return latitude && longitude ? { name: firstName(gardenName), latitude, longitude } : undefined;
}

export type NamedSpot = NonNullable<ReturnType<typeof spotOf>>;
