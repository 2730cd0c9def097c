import type { RoomListRecord } from './houseRecords.ts';
import type { HouseLease } from './houses.ts';

export type ClaimStatus = 'UNCLAIMED' | 'CLAIMED';

type Claimable = Pick<
  RoomListRecord,
  'roomId' | 'gardenName' | 'buildingName' | 'regionName' | 'businessAreaName' | 'coveredArea' | 'price'
> & { priceUnitDesc?: string; claimTime: number | null };

/** A house of the public pools, which any broker may claim. */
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
  /** "无" means none. */
  commission: string;
  /** Whether the owner asks for a total or for a price for each ㎡. */
  priceUnit: 'UNIT_SUM' | 'UNIT_ONE' | (string & {});
  unitPrice: number | null;
  entrustTime: number | null;

  /** The house's contact. */
  claimPerson: string;
  identityDesc: string;
  roomContactRelationEnumDesc: string;
  phone: string;

  /**
   * What became of it: `expand` if it was listed, `timeout` if it was forgotten for too long, `DISABLED` if
   * it was declared invalid.
   */
  expand: boolean;
  timeout: boolean;
  commonStatusEnum: 'ENABLED' | 'DISABLED';
};

export type ClaimRoomRecord = PublicRoomRecord | EntrustRoomRecord;
