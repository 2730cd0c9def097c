import { useMetroText } from '../../business/maps/metroText';
import { APIS } from '../../core/http/apis';
import type { GardenStatistics, SharedGarden } from '../../domain/gardenRecords';
import { useRecord } from '../../widgets/details/useRecord';

/** What customers are shown of a building. Its large picture and the way to the metro come a little later. */
export function useSharedGarden(
  garden: GardenStatistics | null | undefined,
  gardenId: string,
  leaseType: SharedGarden['leaseType'],
): SharedGarden | undefined {
  const gardenImage = garden?.gardenExtranentStatisticalInfoVO?.images ?? [];
  const url = gardenImage[0]?.imgUrl;
  const { record: imgUrl } = useRecord(APIS.getOriginalImage, !!url && { url });
  const metroDistance = useMetroText(garden?.latitude, garden?.longitude) || undefined;
  if (!garden) return undefined;
  return { ...garden, gardenId, gardenImage, imgUrl: imgUrl ?? url ?? '', metroDistance, leaseType };
}
