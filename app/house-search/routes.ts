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

/** Which tab to show first, or to go to when the screen is already open. */
type HouseTabsParams = (Partial<HouseKind> & { pageType?: HousePageType }) | undefined;

/** The screens of this folder, with their parameters. */
export type HouseSearchRoutes = {
  Collect: undefined;
  SelectMorePage: Asked<FilterValues> & HouseKind & { value?: FilterValues; pageType?: HousePageType };
  /** Without parameters it searches everything, and offices for rent first. */
  SearchPage:
    | (Partial<HouseKind> & {
        pageType?: HousePageType;
        /** The houses that can be searched. */
        tabs?: readonly HouseTypeTab[];
        /** What they can be searched by. */
        selectData?: readonly SearchKind[];
        /** Where the broker comes from, for the record. */
        from?: string;
      })
    | undefined;
  HouseSearchPage: {
    pageType: HousePageType;
    params: HouseSearchRecord;
    title: string;
    /** The key of the screen that "清空" closes. Without it the lists of houses come forward. */
    clearCloses?: string;
  };
  BuildingSearchPage: Asked<Narrowing> & { params: HouseSearchRecord; narrowing: Narrowing };
  MyHouse: HouseTabsParams;
  InvalidHouse: HouseTabsParams;
  ClaimHouse: undefined;
  /** With the map type "HOUSE" the way there can be looked up. */
  DavurMap: { roomKivDetail: PlaceOnMap; mapType?: string; tabText?: string; pageType?: string };
  /** For which houses the map opens. */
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
