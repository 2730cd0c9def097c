import type { Shared } from '../../domain/sharing';
import { useMetroText } from '../maps/metroText';

/** Nobody tells a house's way to the metro in its record. It comes a moment after everything else. */
export function useMetroFact<Item extends Shared>(shared: Item): Item {
  const { metroDistance, gardenLatitude, gardenLongitude } = shared.shareData as Partial<HouseAndWay>;
  const found = useMetroText(gardenLatitude, gardenLongitude);
  return metroDistance || !found
    ? shared
    : { ...shared, shareData: { ...shared.shareData, metroDistance: found } };
}

type HouseAndWay = { metroDistance: string; gardenLatitude: number; gardenLongitude: number };
