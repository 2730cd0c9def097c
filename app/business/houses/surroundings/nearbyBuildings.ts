import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { NearbyBuilding } from '../../../domain/mapPlaces';
import { useRecord } from '../../../widgets/details/useRecord';

type KindFields = Pick<
  RoomRecord,
  'actualUseEnum' | 'actualUseEnumDesc' | 'leaseTypeEnum' | 'leaseTypeEnumDesc'
>;

/** The house detail from which the broker looks around. */
type LookingFrom = { pageType?: string; key: string };

type House = KindFields & Pick<RoomRecord, 'gardenId'>;

/** What to ask for the buildings around a house. */
export const nearbyFields = ({ gardenId, actualUseEnum, leaseTypeEnum }: House) => ({
  gardenId,
  actualUseEnum,
  roomTypeEnum: leaseTypeEnum,
});

export function useNearbyBuildings(house: House) {
  const { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc } = house;
  const { record, isLoading } = useRecord(APIS.getSurroundingRoomInfo, nearbyFields(house));
  const kind = { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc };
  const buildings = (record ?? []).map((garden) => ({ ...garden, name: garden.gardenName, ...kind }));
  return { buildings, isLoading };
}

/** Shows what is to be had in a nearby building, above whatever is open. */
export function searchNearby(building: NearbyBuilding, { pageType, key }: LookingFrom) {
  const { gardenId, gardenName, actualUseEnum, actualUseEnumDesc, leaseTypeEnum } = building;
  // Offices and flats used as offices are searched together.
  const isOffice = actualUseEnum === 'BUILDING' || actualUseEnum === 'LIVINGBUILDING';
  const title = (isOffice ? '写字楼' : (actualUseEnumDesc ?? '')) + (building.leaseTypeEnumDesc ?? '');
  push('HouseSearchPage', {
    pageType: 'house',
    title,
    params: {
      title,
      keyword: gardenName,
      historyKeyword: gardenName,
      searchEnum: 'GARDEN_NAME',
      gardenIds: [gardenId],
      leaseTypeEnum,
      actualUseEnum: isOffice ? 'BUILDING' : actualUseEnum,
      defaultHouseStatus: [leaseTypeEnum],
    },
    // From his own lists the broker returns to them, not to the houses tab.
    clearCloses: pageType === 'house' ? undefined : key,
  });
}

const functions: Record<string, string> = { house: 'ROOM_QUERY', invalidHouse: 'DATA_DISK' };

/** Records what a broker looked up around a house. */
export function recordLook(
  event: 'QUERY_PERIPHERY_DETAIL' | 'CLICK_PERIPHERY_NAVIGATION',
  pageType: string | undefined,
  { roomId, roomNo }: Partial<Pick<RoomRecord, 'roomId' | 'roomNo'>>,
  what: string,
) {
  const functionalModule = functions[pageType ?? ''];
  if (!functionalModule) return;
  void sendBuryingPointAndSave('ROOM', functionalModule, event, {
    房源ID: roomId,
    房源编号: roomNo,
    查看周边类型: what,
  });
}
