import type { Shared } from '../../domain/sharing';
import { useMetroText } from '../maps/metroText';

type Way = { metroDistance: string };
/** Houses and buildings have their position in different fields. */
type Place = { gardenLatitude: number; gardenLongitude: number; latitude: number; longitude: number };

/**
 * Adds the distance to the metro, which few records have. It comes a moment later, so a page that offers to copy a text
 * asks for it as soon as it opens.
 */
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
