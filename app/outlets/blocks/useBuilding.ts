import { APIS } from '../../core/http/apis';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import { orBlank } from '../../widgets/details/orBlank';
import { useRecord } from '../../widgets/details/useRecord';

/** Where an outlet lies, as far as that is known. */
export type OutletPlace = Pick<OutletFacts, 'gardenId' | 'cityCode' | 'buildingName'>;

/** What to ask for the building. */
export const buildingFields = ({ gardenId, cityCode }: OutletPlace) => !!gardenId && { gardenId, cityCode };

/** The building of an outlet. Where nobody knows which one it is, its page says so fact by fact. */
export function useBuilding(place: OutletPlace) {
  const fields = buildingFields(place);
  const building = useRecord(APIS.getGardenBasicKivDetail, fields);
  return orBlank(fields ? building : { ...building, record: null });
}
