import type { HistoryName } from '../core/storage/storageKeys';
import type { HouseLease } from '../domain/houses/houses';
import type { ListUse, PageType } from './lists/houseKinds';

type HouseScreen = {
  lease: HouseLease;
  /** The houses that are listed if the opener names no others. */
  pageType: PageType;
  /**
   * A screen with a title has a single list for all uses. The others have a tab for each use, and a search.
   */
  title?: string;
  historyKey?: HistoryName;
};

/** The differences between the screens of `HouseTabs`. */
export const houseScreens = {
  RentGardenTabs: { lease: 'RENT', pageType: 'HOUSE', historyKey: 'RentData' },
  RentInvalidGardenTabs: { lease: 'RENT', pageType: 'noHouse', historyKey: 'RentData' },
  RentResignationGardenTabs: { lease: 'RENT', pageType: 'resignationHouse', title: '认领房源' },
  RentInvalidDataTabs: { lease: 'RENT', pageType: 'invalidDataHouse', historyKey: 'RentNoData' },
  SearchRentTabs: { lease: 'RENT', pageType: 'HOUSE' },
  RentList: { lease: 'RENT', pageType: 'HOUSE', title: '出租房源' },

  SellListTabs: { lease: 'SALE', pageType: 'HOUSE', historyKey: 'sellHoseData' },
  SellInvalidTabs: { lease: 'SALE', pageType: 'noHouse', historyKey: 'sellNoHoseData' },
  SellResignationTabs: { lease: 'SALE', pageType: 'resignationHouse', title: '认领房源' },
  SaleInvalidDataTabs: { lease: 'SALE', pageType: 'invalidDataHouse', historyKey: 'sellHoseNoData' },
  SearchSellTabs: { lease: 'SALE', pageType: 'HOUSE' },
  SellList: { lease: 'SALE', pageType: 'HOUSE', title: '出售房源' },
} satisfies Record<string, HouseScreen>;

export type HouseScreenName = keyof typeof houseScreens;
export const houseScreenOf = (name: HouseScreenName): HouseScreen => houseScreens[name];

const uses: ListUse[] = ['BUILDING', 'SHOP', 'FACTORY'];
/** The data pool has no shops. */
export const usesOf = (pageType: PageType) =>
  pageType === 'invalidDataHouse' ? uses.filter((use) => use !== 'SHOP') : uses;
