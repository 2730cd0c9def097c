import type { HouseKind, HouseTypeTab, SearchKind } from '../domain/houseTypeTabs';
import type { FilterValues } from '../widgets/filters/more/sectionRules';
import type { HousePageType } from './lists/houseFilter';
import type { HouseSearchRecord } from './search/houseSearch';
import type { Narrowing } from './search/narrowing';

/** `openPicker` gives the answer a name of its own. */
type Asked = { event: string };

/** Which tab to show first, or to go to when the screen is already open. */
type HouseTabsParams = (Partial<HouseKind> & { pageType?: HousePageType }) | undefined;

/** The screens of this folder, with their parameters. */
export type HouseSearchRoutes = {
  Collect: { index?: number } | undefined;
  /** Opened with `openPicker`; answers the chosen values. */
  SelectMorePage: Asked & HouseKind & { value?: FilterValues; pageType?: string };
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
  HouseSearchPage: { pageType: HousePageType; params: HouseSearchRecord; title: string };
  /** Opened with `openPicker`; answers the new narrowing. */
  BuildingSearchPage: Asked & { params: HouseSearchRecord; narrowing: Narrowing };
  MyHouse: HouseTabsParams;
  InvalidHouse: HouseTabsParams;
  ClaimHouse: Record<string, unknown> | undefined;
  DavurMap: Record<string, unknown>;
  MapIndex: Record<string, unknown> | undefined;
  MapSearch: Record<string, unknown>;
};

const notBuilt = () => require('../start-up/NotBuilt').NotBuilt;

export const houseSearchScreens = {
  Collect: notBuilt,
  SelectMorePage: () => require('./more/SelectMorePage').SelectMorePage,
  SearchPage: () => require('./search/SearchPage').SearchPage,
  HouseSearchPage: () => require('./search/HouseSearchPage').HouseSearchPage,
  BuildingSearchPage: () => require('./search/BuildingSearchPage').BuildingSearchPage,
  MyHouse: () => require('./MyHouse').MyHouse,
  InvalidHouse: () => require('./InvalidHouse').InvalidHouse,
  ClaimHouse: notBuilt,
  DavurMap: notBuilt,
  MapIndex: () => require('./map/MapIndex').MapIndex,
  MapSearch: notBuilt,
};
