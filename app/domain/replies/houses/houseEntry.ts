import type { EntrustSource } from '../../house-entry/entrustSource.ts';
import type { RoomSaveForm } from '../../house-entry/houseForm.ts';
import type { HouseEnding } from '../../houses/houses.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

type Saves = Record<
  | '/security/room/room/saveRoom'
  | '/security/room/room/editRoomForExpand'
  | '/security/room/room/editRoomForInformation'
  | '/security/room/saleRoom/saveSaleRoom'
  | '/security/room/saleRoom/editSaleRoom'
  | '/security/room/saleRoom/editSaleRoomForInformation',
  /** Answers the id of the saved house, or null if it stays the same. */
  Takes<RoomSaveForm, string | null>
>;

/** Asks the house's broker whether it is off the market. The evidence is a list of addresses. */
type Ending = Takes<
  {
    roomId: string;
    roomNo: string;
    roomStatusEnum: HouseEnding;
    remark: string;
    images: string[];
    videos: (string | undefined)[];
  },
  boolean | null
>;

/** The address of a house, and the kind of its owner. */
type Address = Pick<
  RoomSaveForm,
  'buildingId' | 'floors' | 'roomNumber' | 'roomRentWayEnum' | 'roomPropertyRightTypeEnum'
> & { sale: boolean };

export type HouseEntryReplies = Saves & {
  '/security/room/room/editRoomForMaintain': Takes<
    { newForm: RoomSaveForm; oldForm: RoomSaveForm },
    boolean | null
  >;
  '/security/room/room/roomApplyForInvalid': Ending;
  '/security/room/saleRoom/roomApplyForInvalid': Ending;

  /** Null if the address is free. Otherwise a text to show, or the id of a house that is off the market. */
  '/security/room/room/checkRoomExist': Takes<Address, string | null>;
  /** The use of the chosen floors. */
  '/security/room/room/getRoomActualUse': Takes<Pick<RoomSaveForm, 'floors' | 'buildingId'>, string | null>;
  '/security/room/room/getPutRoomCheckDetail': Takes<{ id: string }, EntrustSource | null>;

  '/security/room/room/canSaveRentalCompanyForRoom': Takes<object, boolean | null>;
  /** The id of the new company. */
  '/security/room/room/saveRentalCompanyForRoom': Takes<
    { cityId: string; cityName: string; rentalCompanyName: string; roomId?: string },
    string | null
  >;
  /** The commission that the company pays in this tower. */
  '/security/company/rentcompany/getRentalCompanyGarden': Takes<
    { buildingId: string; rentalCompanyId: string },
    { commissionContent?: string | null } | null
  >;
  '/security/room/room/selectBrandWithPage': Takes<
    { companyId: string },
    PageResult<{ id: string; brandName: string }> | null
  >;
};
