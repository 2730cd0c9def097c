/*
 * Declares the routes of the older house lists: the parameters each one takes, how its component
 * is loaded and which parameters it can't do without. The type of the routes also checks the
 * screens object, so a new route has to be entered in both. Many route names share one component,
 * and the parameters or the name have to tell it which list is meant.
 */
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { KeywordSearchParams } from '../widgets/search/UserSearch';
import type { HouseScreenName } from './houseScreens';
import type { FoundPlace, ListUse, PageType } from './lists/houseKinds';
import type { HousePick, SearchedType } from './search/housePick';

/**
 * May be undefined as a whole, so these lists can be opened by name alone, as the house menu does.
 */
type HouseTabsParams =
  | {
      pageType?: PageType;
      /** The use to show first. */
      pageKey?: ListUse;
      /** The place that a search has found, and its name. */
      item?: FoundPlace;
      keyword?: string;
    }
  | undefined;

export type OlderHouseListRoutes = Record<HouseScreenName, HouseTabsParams> & {
  GardenList: { roomRentPageTypeEnum: Extract<PageType, 'HOUSE' | 'BUSINESS_AREA' | 'myHouse'> };
  /** The houses that the broker keeps up to date. */
  HouseList: { roomRentPageTypeEnum?: 'myMaintain' } | undefined;
  /**
   * Answers only if the broker cancels the search. The list that opened it then starts again without filters.
   */
  HouseSearch: Asked<'cancelled'> & { pageType: SearchedType; pageKey?: ListUse };
  /**
   * The pick is required and has to be handed over by whoever opens the result; the use may be
   * left out.
   */
  GardenResult: { pageKey?: ListUse; pick: HousePick };
  RentDropGardenTabs: undefined;
  RentHouseSearch: KeywordSearchParams;
  SellHouseSearch: KeywordSearchParams;
};

/**
 * The require runs when the loader is called, not when the routes are read, so listing a screen
 * here does not load its module. Twelve route names share this loader.
 */
const houseTabs = () => require('./HouseTabs').HouseTabs;
const keywordSearch = () => require('../widgets/search/UserSearch').UserSearch;

/**
 * Three tables speak of the same names and have to be kept in step: load covers all routes,
 * swipeBack names some of them, and needs repeats the parameters that the types above require.
 * GardenResult, RentList and SellList are loaded but are not in swipeBack. Optional parameters
 * such as the pageKey of HouseSearch stay out of needs.
 */
export const screens: Screens<OlderHouseListRoutes> = {
  load: {
    GardenList: () => require('./GardenList').GardenList,
    HouseList: () => require('./HouseList').HouseList,
    HouseSearch: () => require('./search/HouseSearch').HouseSearch,
    GardenResult: () => require('./GardenResult').GardenResult,
    RentGardenTabs: houseTabs,
    RentInvalidGardenTabs: houseTabs,
    RentResignationGardenTabs: houseTabs,
    RentInvalidDataTabs: houseTabs,
    SearchRentTabs: houseTabs,
    RentList: houseTabs,
    // Has a component of its own and takes no parameters, unlike the other tabs of the rent menu.
    RentDropGardenTabs: () => require('./put-rooms/RentDropGardenTabs').RentDropGardenTabs,
    SellListTabs: houseTabs,
    SellInvalidTabs: houseTabs,
    SellResignationTabs: houseTabs,
    SaleInvalidDataTabs: houseTabs,
    SearchSellTabs: houseTabs,
    SellList: houseTabs,
    RentHouseSearch: keywordSearch,
    SellHouseSearch: keywordSearch,
  },
  swipeBack: [
    'GardenList',
    'HouseList',
    'HouseSearch',
    'RentGardenTabs',
    'RentInvalidGardenTabs',
    'RentResignationGardenTabs',
    'RentInvalidDataTabs',
    'SearchRentTabs',
    'RentDropGardenTabs',
    'SellListTabs',
    'SellInvalidTabs',
    'SellResignationTabs',
    'SaleInvalidDataTabs',
    'SearchSellTabs',
    'RentHouseSearch',
    'SellHouseSearch',
  ],
  needs: {
    GardenList: { roomRentPageTypeEnum: true },
    HouseSearch: { event: true, pageType: true },
    GardenResult: { pick: true },
    RentHouseSearch: { key: true, desc: true, onChange: true, onPress: true, renderListItem: true },
    SellHouseSearch: { key: true, desc: true, onChange: true, onPress: true, renderListItem: true },
  },
};
