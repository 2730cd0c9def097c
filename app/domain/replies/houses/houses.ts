import type { RoomListRecord, ShareRoomListRecord } from '../../houses/houseRecords.ts';
import type { HouseListQuery, HouseMapQuery, ProductQuery } from '../../houses/houseQueries.ts';
import type { ActualUse, HouseLease, LeaseType, roomStatusFilters } from '../../houses/houses.ts';
import type { SearchKind } from '../../houses/houseTypeTabs.ts';
import type { FoundPlace, HouseMark } from '../../mapPlaces.ts';
import type { PageResult } from '../../pages.ts';
import type { Nullable } from '../../nullable.ts';
import type { Takes } from '../Takes.ts';

/** A building or outlet by which houses can be searched. Buildings come once for each state of houses. */
export type SuggestionRecord = {
  gardenId: string;
  gardenName: string;
  /** The name to show, if it is a shared office. */
  businessName: string;
  status?: string;
  count?: number;
};

/** An outlet of shared offices. */
export type OutletName = { websiteId: string; websiteName: string; gardenName?: string };

type RentalCompanyRecord = { rentalCompanyId: string; rentalCompanyName: string; commission: string };

/** A building near a house, with its number of houses of the same kind. */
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

type Houses = Takes<HouseListQuery, PageResult<RoomListRecord>>;

/** Requests for houses for sale leave out `roomCollectTypeEnum`. */
export type Favourite = { commonId: string; roomCollectTypeEnum?: 'COLLECT_ROOM' };

export type HouseReplies = {
  '/security/room/room/pageRoom': Houses;
  '/security/room/saleRoom/pageSaleRoom': Houses;
  /** Houses whose brokers have left the company */
  '/security/room/room/pageQuitRoom': Houses;
  '/security/room/room/pageInvalidDataRoom': Houses;
  '/security/room/room/pageSaleInvalidDataRoom': Houses;
  '/security/shareRoom/shareOffice/pageQueryShareRoom': Takes<ProductQuery, PageResult<ShareRoomListRecord>>;
  '/security/room/room/getSurroundingRoomInfo': Takes<
    Nullable<{ gardenId: string; actualUseEnum: ActualUse; roomTypeEnum: HouseLease }>,
    SurroundingGarden[] | null
  >;
  /** How many houses are in each state, among those that the list's other filters find. */
  '/security/room/room/getRoomStatusCount': Takes<
    { rentSaleTypeEnum: HouseLease; rentKivForm?: HouseListQuery; saleKivForm?: HouseListQuery },
    { id: keyof typeof roomStatusFilters; more: number }[] | null
  >;
  /** How many houses the broker may still look up today. */
  '/security/room/room/queryRoomImageParameter': Takes<object, { lookRoomCount?: number } | null>;

  '/security/room/room/roomSearchStatistics': Takes<
    {
      keyWord?: string;
      keyword?: string;
      searchEnum: SearchKind['value'];
      leaseTypeEnum: LeaseType;
      actualUseEnum?: ActualUse;
      roomStatusEnum?: string;
      /** Only among the broker's own houses. */
      myRoom?: boolean;
    },
    SuggestionRecord[] | null
  >;
  '/security/room/room/queryMapRoom': Takes<HouseMapQuery, HouseMark[]>;
  '/security/room/room/queryMapRoomByKeyWord': Takes<
    HouseListQuery & { keyword?: string; roomTypeEnum: LeaseType },
    FoundPlace[] | null
  >;
  /** Towers of one or several buildings, each with its number of houses. */
  '/security/garden/garden/buildingTotalAmount': Takes<
    {
      gardenId?: string;
      gardenIds?: string[];
      cityCode?: string;
      operation?: boolean;
      actualUseEnum?: ActualUse;
      roomStatusEnum?: string;
      /** What is asked for, in words. */
      type?: string;
    },
    { id: string; name: string; more: number }[] | null
  >;
  '/security/company/rentcompany/queryRentalCompanyForRoomKiv': Takes<
    Nullable<{ keyword: string; rentalCompanyId: string }>,
    RentalCompanyRecord[] | null
  >;
  '/security/garden/garden/getDeveloperList': Takes<
    Nullable<{ keyword: string; id: string }>,
    { id: string; name: string }[] | null
  >;
  '/security/website/shareOffice/queryWebsiteByName': Takes<
    Nullable<{ name: string; keyword: string; gardenId: string; rentalCompanyId: string }>,
    OutletName[] | null
  >;
  /** Whether the broker still has to see this guide. */
  '/security/guidanceRecord/getGuidanceRecordByPersonId': Takes<{ guidanceType: string }, boolean>;
  '/security/guidanceRecord/insertGuidanceRecord': Takes<{ guidanceType: string }, boolean>;

  '/security/collect/collect/pageRoomCollectForRoom': Houses;
  '/security/collect/sale/pageSaleRoomCollect': Houses;
  '/security/shareRoom/shareOffice/pageShareRoomCollect': Takes<
    ProductQuery & Pick<HouseListQuery, 'landTypeEnum' | 'imgSize'>,
    PageResult<ShareRoomListRecord>
  >;
  /** `roomId` is the house's id on the public site. */
  '/security/collect/collect/isShopCollectRoom': Takes<
    { personId?: string; roomId: string | null | undefined; roomTypeEnum: LeaseType },
    boolean
  >;
  '/security/room/room/isMyCollect': Takes<Favourite, boolean>;
  '/security/collect/sale/isMyCollect': Takes<{ id: string }, boolean>;
  '/security/shareRoom/shareOffice/isMyCollect': Takes<Favourite, boolean>;
  '/security/collect/collect/saveRoomCollect': Takes<Favourite, boolean>;
  '/security/collect/sale/saveSaleRoomCollect': Takes<Favourite, boolean>;
  '/security/shareRoom/shareOffice/saveShareRoomCollect': Takes<Favourite, boolean>;
  '/security/collect/collect/deleteRoomCollect': Takes<Favourite, boolean>;
  '/security/collect/sale/deleteSaleRoomCollect': Takes<Favourite, boolean>;
  '/security/shareRoom/shareOffice/deleteShareRoomCollect': Takes<Favourite, boolean>;
};
