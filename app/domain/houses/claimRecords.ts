import type { RoomListRecord } from './houseRecords.ts';
import type { HouseLease } from './houses.ts';

/** Whether a house still waits for a broker. */
export type ClaimStatus = 'UNCLAIMED' | 'CLAIMED';

type Claimable = Pick<
  RoomListRecord,
  'roomId' | 'gardenName' | 'buildingName' | 'regionName' | 'businessAreaName' | 'coveredArea' | 'price'
> & { priceUnitDesc?: string; claimTime: number | null };

/** A house of the public pools. */
export type PublicRoomRecord = Claimable & {
  actualUseEnumDesc: string;
  floors: readonly { name: string }[] | null;
  followTime: number | null;
};

/** A house that its owner entrusted to the platform. */
export type EntrustRoomRecord = Claimable & {
  leaseTypeEnum: HouseLease;
  floor: string;
  roomNumber: string;
  /** "无" for none. */
  commission: string;
  /** Whether the owner named a total or a price per ㎡. */
  priceUnit: 'UNIT_SUM' | 'UNIT_ONE' | (string & {});
  unitPrice: number | null;
  entrustTime: number | null;

  /** The house's contact. */
  claimPerson: string;
  identityDesc: string;
  roomContactRelationEnumDesc: string;
  phone: string;

  /** What became of it: entered as a listing, left lying too long, or turned invalid (`DISABLED`). */
  expand: boolean;
  timeout: boolean;
  commonStatusEnum: 'ENABLED' | 'DISABLED';
};

export type ClaimRoomRecord = PublicRoomRecord | EntrustRoomRecord;
