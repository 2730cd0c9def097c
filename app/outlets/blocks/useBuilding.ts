import { APIS } from '../../core/http/apis';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import { orBlank } from '../../widgets/details/orBlank';
import { useRecord } from '../../widgets/details/useRecord';

/** Where an outlet is. The opener may know only a part of it. */
export type OutletPlace = Pick<OutletFacts, 'gardenId' | 'cityCode' | 'buildingName'>;

/** The building of an outlet. If the outlet has no building, all facts show as missing. */
export function useBuilding({ gardenId, cityCode }: OutletPlace) {
  const building = useRecord(APIS.getGardenBasicKivDetail, !!gardenId && { gardenId, cityCode });
  return orBlank(gardenId ? building : { ...building, record: null });
}
