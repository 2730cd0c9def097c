import type { Told } from '../told.ts';
import type { GardenListRecord } from './buildings/gardenRecords.ts';
import type { EntrustRoomRecord } from './claimRecords.ts';
import type { RoomListRecord } from './houseRecords.ts';

/** A house as the older lists show it. */
export type ListedHouse = RoomListRecord &
  Told<{
    /** `BUSINESS_AREA` for a part of a business centre. */
    roomRentTypeEnum: string;
    businessCenterName: string;
    decorationEnumDesc: string;
    factoryUseTypeEnum: string;
    auditTimeDesc: string;
    expandTimeDesc: string;
    /** The metro stations nearby, the nearest first, with the way there in metres. */
    metroRelationalVos: readonly { stationName: string; siteDistance: number }[];
  }>;

/** A building or a business centre with what it has to let. */
export type CentreRecord = GardenListRecord &
  Told<{
    businessCenterName: string;
    imgUrl: string;
    roomAmount: number;
    /** The nearest metro station as a place on a map, in JSON. */
    distance: string;
  }>;

/** A house that its owner has put up for brokers to claim. */
export type PutRoomRecord = EntrustRoomRecord & {
  id: string;
  geographyName: string;
  createTimeDesc: string;
};

/** What the older searches find: a building, a business centre or, with `flag`, a rental company. */
export type RoomOptionItem = Told<{
  gardenId: string;
  gardenName: string;
  businessCenterId: string;
  businessCenterName: string;
  companyId: string;
  companyName: string;
  flag: boolean;
  cityCode: string;
  businessAreaName: string;
  roomRentTypeEnum: 'NORMAL' | 'BUSINESS_AREA';
  roomKivPageTypeEnum: string;
}>;
