import { APIS } from '../../../core/http/apis';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { useRecord } from '../../../widgets/details/useRecord';

export type HouseBuilding = Pick<RoomRecord, 'gardenId' | 'cityCode' | 'buildingId'>;

/** What the building of a house is equipped with. Several sections of a detail show it; it is asked for once. */
export const useBusinessInfo = (house: HouseBuilding | undefined | null) =>
  useRecord(
    APIS.getGardenBasicKivDetail,
    house && {
      gardenId: house.gardenId,
      cityCode: house.cityCode,
      buildingId: house.buildingId,
      imgSize: '210x160',
    },
  );
