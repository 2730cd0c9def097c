/*
 * Types the parameters of the tab routes, and gives the stack a loader for `TabHome`, which
 * requires its component only when called.
 */
import type { Screens } from '../core/navigation/Screens';
import type { HouseKind } from '../domain/houses/houseTypeTabs';

type StackedRoutes = { TabHome: { screen?: string; params?: object } | undefined };

export type TabRoutes = StackedRoutes & {
  Home: undefined;
  /** The houses whose tab to show. */
  NewHouse: HouseKind | undefined;
  Message: { type?: 'IM' | 'MESSAGE' } | undefined;
  Me: undefined;
};

/**
 * Only `TabHome` is a stacked route, so the tabs get no loader here.
 */
export const screens: Screens<StackedRoutes> = {
  load: {
    TabHome: () => require('./TabHome').TabHome,
  },
  swipeBack: [],
  needs: {},
};
