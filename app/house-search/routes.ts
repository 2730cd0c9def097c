import type { HousePageType } from '../business/houses/filters/houseFilter';
import type { PlaceOnMap } from '../core/native/views/mapViews';
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { ActualUse, LeaseType } from '../domain/houses/houses';
import type { HouseKind, HouseTypeTab, SearchKind } from '../domain/houses/houseTypeTabs';
import type { MapPlace } from '../domain/mapPlaces';
import type { FilterValues } from '../widgets/filters/more/sectionRules';
import type { HouseSearchRecord } from './search/houseSearch';
import type { Narrowing } from './search/narrowing';

/** The tab to show. Also changes the tab if the screen is already open. */
type HouseTabsParams = (Partial<HouseKind> & { pageType?: HousePageType }) | undefined;

export type HouseSearchRoutes = {
  Collect: undefined;
  SelectMorePage: Asked<FilterValues> & HouseKind & { value?: FilterValues; pageType?: HousePageType };
  /** Without parameters it searches all houses and starts with offices for rent. */
  SearchPage:
    | (Partial<HouseKind> & {
        pageType?: HousePageType;
        /** The kinds of houses that can be searched. */
        tabs?: readonly HouseTypeTab[];
        selectData?: readonly SearchKind[];
        /** Where the search was opened, for the usage points. */
        from?: string;
      })
    | undefined;
  HouseSearchPage: {
    pageType: HousePageType;
    params: HouseSearchRecord;
    title: string;
    /** Route key of the screen that "清空" closes. Without it "清空" goes back to the house lists. */
    clearCloses?: string;
  };
  BuildingSearchPage: Asked<Narrowing> & { params: HouseSearchRecord; narrowing: Narrowing };
  MyHouse: HouseTabsParams;
  InvalidHouse: HouseTabsParams;
  ClaimHouse: undefined;
  /** With the map type "HOUSE" the page can also show the way. */
  DavurMap: {
    roomKivDetail: PlaceOnMap;
    mapType?: string;
    tabText?: string;
    pageType?: string;
    /** The house's page, if the map was opened there. */
    detailKey?: string;
  };
  /** The houses that the map shows first. */
  MapIndex: { leaseType?: LeaseType; actualUseEnum?: ActualUse } | undefined;
  MapSearch: Asked<MapPlace> & HouseKind;
};

export const screens: Screens<HouseSearchRoutes> = {
  load: {
    Collect: () => require('./Collect').Collect,
    SelectMorePage: () => require('./SelectMorePage').SelectMorePage,
    SearchPage: () => require('./search/SearchPage').SearchPage,
    HouseSearchPage: () => require('./search/HouseSearchPage').HouseSearchPage,
    BuildingSearchPage: () => require('./search/BuildingSearchPage').BuildingSearchPage,
    MyHouse: () => require('./MyHouse').MyHouse,
    InvalidHouse: () => require('./InvalidHouse').InvalidHouse,
    ClaimHouse: () => require('./claims/ClaimHouse').ClaimHouse,
    DavurMap: () => require('./map/DavurMap').DavurMap,
    MapIndex: () => require('./map/MapIndex').MapIndex,
    MapSearch: () => require('./map/MapSearch').MapSearch,
  },
  swipeBack: ['Collect', 'DavurMap', 'MapSearch'],
  needs: {
    SelectMorePage: { event: true, leaseTypeEnum: true },
    HouseSearchPage: { pageType: true, params: true, title: false },
    BuildingSearchPage: { event: true, params: true, narrowing: true },
    DavurMap: { roomKivDetail: true },
    MapSearch: { event: true, leaseTypeEnum: true },
  },
};
