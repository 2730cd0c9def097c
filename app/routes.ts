import type { ComponentType } from 'react';

import { type AccountRoutes, accountScreens } from './account/routes';
import { type CardRoutes, cardScreens } from './cards/routes';
import { type ComplaintRoutes, complaintScreens } from './complaints/routes';
import { galleryScreens, type GalleryRoutes } from './gallery/routes';
import { type HouseSearchRoutes, houseSearchScreens } from './house-search/routes';
import { type TabRoutes, tabScreens } from './tabs/routes';
import { upcomingScreens, type UpcomingRoutes } from './upcoming';
import { type WidgetRoutes, widgetScreens } from './widgets/routes';
import { type WorkbenchRoutes, workbenchScreens } from './workbench/routes';

/** Every screen by its route name, with its parameters. */
export type Routes = AccountRoutes &
  TabRoutes &
  WidgetRoutes &
  HouseSearchRoutes &
  WorkbenchRoutes &
  ComplaintRoutes &
  CardRoutes &
  GalleryRoutes &
  UpcomingRoutes;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- this is how React Navigation learns of them
    interface RootParamList extends Routes {}
  }
}

type LoadScreen = () => ComponentType<any>;

const loadNotBuilt: LoadScreen = () => require('./widgets/page/NotBuilt').NotBuilt;

const loaders: Record<string, LoadScreen> = {
  ...accountScreens,
  ...tabScreens,
  ...widgetScreens,
  ...houseSearchScreens,
  ...workbenchScreens,
  ...complaintScreens,
  ...cardScreens,
  ...galleryScreens,
  ...Object.fromEntries(upcomingScreens.map((name) => [name, loadNotBuilt])),
};

/** A screen is loaded when it is first opened. */
export const routeTable = Object.fromEntries(
  Object.entries(loaders).map(([name, load]) => [
    name,
    {
      get screen() {
        return load();
      },
    },
  ]),
);
