import type { Nullable } from '../nullable.ts';
import type { GardenListRecord } from './buildings/gardenRecords.ts';
import type { EntrustRoomRecord } from './claimRecords.ts';
import type { RoomListRecord } from './houseRecords.ts';

export type ListedHouse = RoomListRecord &
  Nullable<{
    /** `BUSINESS_AREA` if the house is part of a business centre. */
    roomRentTypeEnum: string;
    businessCenterName: string;
    decorationEnumDesc: string;
    factoryUseTypeEnum: string;
    auditTimeDesc: string;
    expandTimeDesc: string;
    /** Metro stations nearby, the nearest first, with their distance in metres. */
    metroRelationalVos: readonly { stationName: string; siteDistance: number }[];
  }>;

/** A building or a business centre, with a summary of what it lets. */
export type CentreRecord = GardenListRecord &
  Nullable<{
    businessCenterName: string;
    imgUrl: string;
    roomAmount: number;
    /** The nearest metro station, as JSON with its place on the map. */
    distance: string;
  }>;

/** A house that its owner has entrusted to the platform, for brokers to claim. */
export type PutRoomRecord = EntrustRoomRecord & {
  id: string;
  geographyName: string;
  createTimeDesc: string;
};

/** A result of the older searches: a building, a business centre, or a rental company (with `flag`). */
export type RoomOptionItem = Nullable<{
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
