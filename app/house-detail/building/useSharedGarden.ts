/*
 * Gathers the object that sharing and copying need from the statistics, the first picture and a
 * text about the metro for the building's coordinates.
 */
import { APIS } from '../../core/http/apis';
import type { GardenStatistics, SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import { useMetroText } from '../../business/maps/metroText';
import { useRecord } from '../../widgets/details/useRecord';

/** What customers see when the building is shared. The large picture is loaded separately. */
export function useSharedGarden(
  garden: GardenStatistics | null | undefined,
  gardenId: string,
  leaseType: SharedGarden['leaseType'],
): SharedGarden | undefined {
  const gardenImage = garden?.gardenExtranentStatisticalInfoVO?.images ?? [];
  const url = gardenImage[0]?.imgUrl;
  // Without a picture, false takes the place of the fields, as there is no address to ask for.
  const { record: imgUrl } = useRecord(APIS.getOriginalImage, !!url && { url });
  const metroDistance = useMetroText(garden?.latitude, garden?.longitude);
  // Comes after the hooks, which have to run on every render.
  if (!garden) return undefined;
  // Until the original has loaded, the address from the statistics is used, and without any
  // picture an empty string. The fields after the spread win over those of the same name in the
  // statistics.
  return { ...garden, gardenId, gardenImage, imgUrl: imgUrl ?? url ?? '', leaseType, metroDistance };
}
