import type { ActualUse, HouseLease } from '../../domain/houses/houses';
import type { ListedHouse, RoomOptionItem } from '../../domain/houses/olderLists';
import type { PageResult } from '../../domain/pages';
import type { PathTo } from '../../domain/replies/replies';

/** The uses that have a tab. */
export type ListUse = Exclude<ActualUse, 'LIVINGBUILDING'>;

type HouseKind = {
  path: PathTo<PageResult<ListedHouse>> | '/security/room/room/pageRoomForGroup';
  /** Fields that every request has. `operation: undefined` keeps that field from being sent. */
  fixed?: object;
};

const toLet = {
  HOUSE: { path: '/security/room/room/pageRoom', fixed: { roomRentTypeEnum: 'NORMAL' } },
  /** The broker's own houses. */
  myHouse: { path: '/security/room/room/pageMyExpandRoom', fixed: { operation: false, myExpand: true } },
  /** The houses that he keeps up to date. */
  myMaintain: { path: '/security/room/room/pageMyMaintain', fixed: { operation: undefined } },
  /** Houses off the market. */
  noHouse: { path: '/security/room/room/pageInvalidRoom' },
  /** Houses whose brokers have left the company. Whoever claims one first gets it. */
  resignationHouse: { path: '/security/room/room/pageQuitRoom', fixed: { quit: true } },
  /** The data pool. */
  invalidDataHouse: { path: '/security/room/room/pageInvalidDataRoom' },
  /** Business centres, which let workstations. */
  BUSINESS_AREA: {
    path: '/security/room/room/pageRoomForGroup',
    fixed: { roomRentTypeEnum: 'BUSINESS_AREA', imgSize: '750x424', operation: undefined },
  },
} satisfies Record<string, HouseKind>;

export type PageType = keyof typeof toLet;

const normal = { roomRentTypeEnum: 'NORMAL' };
const forSale: { [Name in PageType]?: HouseKind } = {
  HOUSE: { path: '/security/room/saleRoom/pageSaleRoom', fixed: normal },
  myHouse: {
    path: '/security/room/saleRoom/pageMyExpandSaleRoom',
    fixed: { ...normal, operation: false, myExpand: true },
  },
  noHouse: { path: '/security/room/saleRoom/pageSaleRoomInvalid', fixed: normal },
  resignationHouse: {
    path: '/security/room/saleRoom/pageQuitSaleRoom',
    fixed: { ...normal, quit: true },
  },
  invalidDataHouse: { path: '/security/room/room/pageSaleInvalidDataRoom', fixed: normal },
};

/** A building, a business centre or a rental company that a search has found. */
export type FoundPlace = RoomOptionItem & { keyword?: string };

export type ListedHouses = {
  lease: HouseLease;
  pageType: PageType;
  /** All uses if missing. */
  use?: ListUse;
  /**
   * Set for `GardenList`, `HouseList` and `GardenResult`. They shorten long labels on their tabs, have fewer
   * features to filter by, and use other fields for some places.
   */
  isBrief?: boolean;
  found?: FoundPlace;
};

export const kindOf = ({ lease, pageType }: ListedHouses): HouseKind =>
  (lease === 'SALE' ? forSale[pageType] : toLet[pageType]) ?? toLet.HOUSE;
