import type { EntrustSource } from '../../house-entry/entrustSource.ts';
import type { PageResult } from '../../pages.ts';

/** The id of the saved house, or null where it stays the same. */
type Saves = Record<
  | '/security/room/room/saveRoom'
  | '/security/room/room/editRoomForExpand'
  | '/security/room/room/editRoomForInformation'
  | '/security/room/saleRoom/saveSaleRoom'
  | '/security/room/saleRoom/editSaleRoom'
  | '/security/room/saleRoom/editSaleRoomForInformation',
  string | null
>;

/** Whether it was done. */
type Changes = Record<
  | '/security/room/room/editRoomForMaintain'
  | '/security/room/room/roomApplyForInvalid'
  | '/security/room/saleRoom/roomApplyForInvalid',
  boolean | null
>;

export type HouseEntryReplies = Saves &
  Changes & {
    /** Nothing where the address is free, else the id of a house that has left the market, or a hint. */
    '/security/room/room/checkRoomExist': string | null;
    /** The use of the chosen floors. */
    '/security/room/room/getRoomActualUse': string | null;
    '/security/room/room/getPutRoomCheckDetail': EntrustSource | null;

    '/security/room/room/canSaveRentalCompanyForRoom': boolean | null;
    /** The id of the new company. */
    '/security/room/room/saveRentalCompanyForRoom': string | null;
    /** What a company pays for a tenant in this tower. */
    '/security/company/rentcompany/getRentalCompanyGarden': { commissionContent?: string | null } | null;
    '/security/room/room/selectBrandWithPage': PageResult<{ id: string; brandName: string }> | null;
  };
