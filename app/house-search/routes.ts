import type { HouseKind } from '../domain/houseTypeTabs';
import type { FilterValues } from '../widgets/filters/more/sectionRules';
import type { HousePageType } from './lists/houseFilter';

/** Which tab to show first, or to go to when the screen is already open. */
type HouseTabsParams = (Partial<HouseKind> & { pageType?: HousePageType }) | undefined;

/** The screens of this folder, with their parameters. */
export type HouseSearchRoutes = {
  Collect: { index?: number } | undefined;
  /** Opened with `openPicker`; answers the chosen values. */
  SelectMorePage: HouseKind & { value: FilterValues; pageType?: string };
  SearchPage: Record<string, unknown> | undefined;
  HouseSearchPage: Record<string, unknown> | undefined;
  BuildingSearchPage: Record<string, unknown>;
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
  SelectMorePage: notBuilt,
  SearchPage: notBuilt,
  HouseSearchPage: notBuilt,
  BuildingSearchPage: notBuilt,
  MyHouse: () => require('./MyHouse').MyHouse,
  InvalidHouse: () => require('./InvalidHouse').InvalidHouse,
  ClaimHouse: notBuilt,
  DavurMap: notBuilt,
  MapIndex: notBuilt,
  MapSearch: notBuilt,
};
