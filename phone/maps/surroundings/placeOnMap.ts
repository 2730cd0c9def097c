import { firstName } from '../../../app/domain/houses/names';
import type { House } from './useSurroundings';

/** A house with the place of its building. */
export type PlaceOnMap = House & {
  gardenName?: string;
  gardenLatitude?: number | string | null;
  gardenLongitude?: number | string | null;
};

/** Where the building stands, if the office knows. */
export function spotOf({ gardenName, gardenLatitude, gardenLongitude }: PlaceOnMap) {
  const [latitude, longitude] = [Number(gardenLatitude), Number(gardenLongitude)];
  return latitude && longitude ? { name: firstName(gardenName), latitude, longitude } : undefined;
}

export type NamedSpot = NonNullable<ReturnType<typeof spotOf>>;
