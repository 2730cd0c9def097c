import type { RoomListRecord, ShareRoomListRecord } from '../../houses/houseRecords.ts';
import type { roomStatusFilters } from '../../houses/houses.ts';
import type { FoundPlace, HouseMark } from '../../mapPlaces.ts';
import type { PageResult } from '../../pages.ts';

/** A building or an outlet for which houses can be searched. Buildings come once for each state of houses in them. */
export type SuggestionRecord = {
  gardenId: string;
  gardenName: string;
  /** Of shared offices the name that is shown. */
  businessName: string;
  status?: string;
  count?: number;
};

/** Where a company offers shared offices. */
export type OutletName = { websiteId: string; websiteName: string; gardenName?: string };

type RentalCompanyRecord = { rentalCompanyId: string; rentalCompanyName: string; commission: string };

/** A building near a house, with the number of houses of the same kind there. */
type SurroundingGarden = {
  gardenId: string;
  gardenName: string;
  cityCode: string;
  latitude: number;
  longitude: number;
  /** Metres */
  distance: number;
  roomAmount: number;
};

export type HouseReplies = {
  '/security/room/room/pageRoom': PageResult<RoomListRecord>;
  '/security/room/saleRoom/pageSaleRoom': PageResult<RoomListRecord>;
  /** Houses whose brokers have left the company */
  '/security/room/room/pageQuitRoom': PageResult<RoomListRecord>;
  '/security/room/room/pageInvalidDataRoom': PageResult<RoomListRecord>;
  '/security/room/room/pageSaleInvalidDataRoom': PageResult<RoomListRecord>;
  '/security/shareRoom/shareOffice/pageQueryShareRoom': PageResult<ShareRoomListRecord>;
  '/security/room/room/getSurroundingRoomInfo': SurroundingGarden[] | null;
  '/security/room/room/getRoomStatusCount': { id: keyof typeof roomStatusFilters; more: number }[] | null;
  /** How many houses can still be looked at today, among others. */
  '/security/room/room/queryRoomImageParameter': { lookRoomCount?: number } | null;

  '/security/room/room/roomSearchStatistics': SuggestionRecord[] | null;
  '/security/room/room/queryMapRoom': HouseMark[];
  '/security/room/room/queryMapRoomByKeyWord': FoundPlace[] | null;
  '/security/garden/garden/buildingTotalAmount': { id: string; name: string; more: number }[] | null;
  '/security/company/rentcompany/queryRentalCompanyForRoomKiv': RentalCompanyRecord[] | null;
  '/security/garden/garden/getDeveloperList': { id: string; name: string }[] | null;
  '/security/website/shareOffice/queryWebsiteByName': OutletName[] | null;
  /** Whether the broker has yet to see the guide. */
  '/security/guidanceRecord/getGuidanceRecordByPersonId': boolean;
  '/security/guidanceRecord/insertGuidanceRecord': boolean;

  '/security/collect/collect/pageRoomCollectForRoom': PageResult<RoomListRecord>;
  '/security/collect/sale/pageSaleRoomCollect': PageResult<RoomListRecord>;
  '/security/shareRoom/shareOffice/pageShareRoomCollect': PageResult<ShareRoomListRecord>;
  '/security/collect/collect/isShopCollectRoom': boolean;
  '/security/room/room/isMyCollect': boolean;
  '/security/collect/sale/isMyCollect': boolean;
  '/security/shareRoom/shareOffice/isMyCollect': boolean;
  '/security/collect/collect/saveRoomCollect': boolean;
  '/security/collect/sale/saveSaleRoomCollect': boolean;
  '/security/shareRoom/shareOffice/saveShareRoomCollect': boolean;
  '/security/collect/collect/deleteRoomCollect': boolean;
  '/security/collect/sale/deleteSaleRoomCollect': boolean;
  '/security/shareRoom/shareOffice/deleteShareRoomCollect': boolean;
};
