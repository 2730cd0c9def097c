import { APIS } from '../../core/http/apis';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import { orBlank } from '../../widgets/details/orBlank';
import { useRecord } from '../../widgets/details/useRecord';

/** Where an outlet lies, as far as that is known. */
export type OutletPlace = Pick<OutletFacts, 'gardenId' | 'cityCode' | 'buildingName'>;

/** The building of an outlet. Where nobody knows which one it is, its page says so fact by fact. */
export function useBuilding({ gardenId, cityCode }: OutletPlace) {
  const building = useRecord(APIS.getGardenBasicKivDetail, !!gardenId && { gardenId, cityCode });
  return orBlank(gardenId ? building : { ...building, record: null });
}
