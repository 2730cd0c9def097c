import type { HouseKind } from '../domain/houseTypeTabs';

export type TabRoutes = {
  TabHome: { screen?: string; params?: object } | undefined;
  Home: undefined;
  /** The tab of these houses. */
  NewHouse: HouseKind | undefined;
  Message: { type?: 'IM' | 'MESSAGE' } | undefined;
  Me: undefined;
};

export const tabScreens = {
  TabHome: () => require('./TabHome').TabHome,
};
