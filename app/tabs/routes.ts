export type TabRoutes = {
  TabHome: { screen?: string; params?: object } | undefined;
  Home: undefined;
  NewHouse: undefined;
  Message: { type?: 'IM' | 'MESSAGE' } | undefined;
  Me: undefined;
};

export const tabScreens = {
  TabHome: () => require('./TabHome').TabHome,
};
