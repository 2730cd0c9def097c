import { APIS } from '../../core/http/apis';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { orBlank } from '../../widgets/details/orBlank';
import { useRecord } from '../../widgets/details/useRecord';

/** Where an outlet is. The opener may know only a part of it. Products also name their tower. */
export type OutletPlace = Pick<OutletFacts, 'gardenId' | 'cityCode' | 'buildingName'> &
  Pick<ShareRoomRecord, 'buildingId'>;

/** The building of an outlet. If the outlet has no building, all facts show as missing. */
export function useBuilding({ gardenId, cityCode }: OutletPlace, requestType?: string) {
  const building = useRecord(APIS.getGardenBasicKivDetail, !!gardenId && { gardenId, cityCode, requestType });
  return orBlank(gardenId ? building : { ...building, record: null });
}
