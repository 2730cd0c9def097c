import type { Shared } from '../../domain/sharing';
import { useMetroText } from '../maps/metroText';

type Way = { metroDistance: string };
/** Houses and buildings name their place differently. */
type Place = { gardenLatitude: number; gardenLongitude: number; latitude: number; longitude: number };

/** Few records tell the way to the metro. It comes a moment after everything else. */
export function useMetroFact<Item extends Shared>(shared: Item): Item {
  const record = shared.shareData as Partial<Way & Place>;
  const found = useMetroText(
    record.gardenLatitude ?? record.latitude,
    record.gardenLongitude ?? record.longitude,
  );
  return record.metroDistance || !found
    ? shared
    : { ...shared, shareData: { ...shared.shareData, metroDistance: found } };
}
