/** The screens of this folder, with their parameters. */
export type HouseSearchRoutes = {
  Collect: { index?: number } | undefined;
  SelectMorePage: Record<string, unknown>;
  SearchPage: Record<string, unknown> | undefined;
  HouseSearchPage: Record<string, unknown> | undefined;
  BuildingSearchPage: Record<string, unknown>;
  MyHouse: Record<string, unknown> | undefined;
  InvalidHouse: Record<string, unknown> | undefined;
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
  MyHouse: notBuilt,
  InvalidHouse: notBuilt,
  ClaimHouse: notBuilt,
  DavurMap: notBuilt,
  MapIndex: notBuilt,
  MapSearch: notBuilt,
};
