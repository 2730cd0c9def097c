import { APIS } from '../../../core/http/apis';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { useRecord } from '../../../widgets/details/useRecord';

export type HouseBuilding = Pick<RoomRecord, 'gardenId' | 'cityCode' | 'buildingId'>;

/** The equipment of a house's building. Several sections of a detail use this, but it is loaded once. */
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
