import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { HouseKind, NearbyBuilding } from '../../../domain/mapPlaces';
import type { Nullable } from '../../../domain/nullable';
import { useRecord } from '../../../widgets/details/useRecord';

/** The house detail from which the broker looks at the surroundings. */
type LookingFrom = { pageType?: string; key: string };

type House = Nullable<HouseKind & Pick<RoomRecord, 'gardenId'>>;

/** `undefined` while the buildings are loading. An empty list would make the map say that there are none. */
export function useNearbyBuildings(house: House | false) {
  const { record, ...query } = useRecord(
    APIS.getSurroundingRoomInfo,
    house && {
      gardenId: house.gardenId,
      actualUseEnum: house.actualUseEnum,
      roomTypeEnum: house.leaseTypeEnum,
    },
  );
  if (!house || record === undefined) return { ...query, buildings: undefined };
  const { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc } = house;
  const kind = { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc };
  const buildings = (record ?? []).map((garden) => ({ ...garden, name: garden.gardenName, ...kind }));
  return { ...query, buildings };
}

/** Opens a list of the houses in a nearby building, above the other screens. */
export function searchNearby(building: NearbyBuilding, { pageType, key }: LookingFrom) {
  const { gardenId, gardenName, actualUseEnum, actualUseEnumDesc, leaseTypeEnum } = building;
  // Lists of offices also show homes that may be used as offices.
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
    // Clearing the search opens the houses tab, but leads back to his own lists if he came from those.
    clearCloses: pageType === 'house' ? undefined : key,
  });
}

const functions: Record<string, 'ROOM_QUERY' | 'DATA_DISK'> = {
  house: 'ROOM_QUERY',
  invalidHouse: 'DATA_DISK',
};

/** Tracks which surroundings a broker has looked at. */
export function trackLook(
  event: 'QUERY_PERIPHERY_DETAIL' | 'CLICK_PERIPHERY_NAVIGATION',
  pageType: string | undefined,
  { roomId, roomNo, productNo }: Nullable<Pick<RoomRecord, 'roomId' | 'roomNo'> & { productNo: string }>,
  what: string,
) {
  const functionalModule = functions[pageType ?? ''];
  if (!functionalModule) return;
  sendBuryingPointAndSave('ROOM', functionalModule, event, {
    房源ID: roomId,
    ...(productNo ? { 产品编号: productNo } : { 房源编号: roomNo }),
    查看周边类型: what,
  });
}
