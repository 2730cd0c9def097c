import type { ActualUse, HouseLease } from '../../domain/houses/houses';
import type { ListedHouse, RoomOptionItem } from '../../domain/houses/olderLists';
import type { PageResult } from '../../domain/pages';
import type { PathTo } from '../../domain/replies/replies';

/** The uses that have a tab. */
export type ListUse = Exclude<ActualUse, 'LIVINGBUILDING'>;

type HouseKind = {
  path: PathTo<PageResult<ListedHouse>> | '/security/room/room/pageRoomForGroup';
  /** What the list always asks for. An `operation` of `undefined` isn't sent. */
  fixed?: object;
};

const toLet = {
  HOUSE: { path: '/security/room/room/pageRoom', fixed: { roomRentTypeEnum: 'NORMAL' } },
  /** The broker's own */
  myHouse: { path: '/security/room/room/pageMyExpandRoom', fixed: { operation: false, myExpand: true } },
  /** Those that he keeps up */
  myMaintain: { path: '/security/room/room/pageMyMaintain', fixed: { operation: undefined } },
  /** Off the market */
  noHouse: { path: '/security/room/room/pageInvalidRoom' },
  /** Of brokers who have left: whoever is first may claim them */
  resignationHouse: { path: '/security/room/room/pageQuitRoom', fixed: { quit: true } },
  /** The data disk */
  invalidDataHouse: { path: '/security/room/room/pageInvalidDataRoom' },
  /** Business centres, which let workstations */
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

/** What a search has found: the houses of a building, of a business centre or of a rental company. */
export type FoundPlace = RoomOptionItem & { keyword?: string };

/** Which houses a list shows. */
export type ListedHouses = {
  lease: HouseLease;
  pageType: PageType;
  /** Without one, all of them. */
  use?: ListUse;
  /**
   * `GardenList`, `HouseList` and `GardenResult` cut long labels on their tabs, know fewer features, and ask for some
   * places by other fields.
   */
  isBrief?: boolean;
  found?: FoundPlace;
};

export const kindOf = ({ lease, pageType }: ListedHouses): HouseKind =>
  (lease === 'SALE' ? forSale[pageType] : toLet[pageType]) ?? toLet.HOUSE;
