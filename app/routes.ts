import { type AccountRoutes, accountScreens } from './account/routes';
import { type CardRoutes, cardScreens } from './cards/routes';
import { type ComplaintRoutes, complaintScreens } from './complaints/routes';
import type { LoadScreen, Screens } from './core/navigation/Screens';
import { type CustomerDetailRoutes, customerDetailScreens } from './customer-detail/routes';
import { type CustomerRoutes, customerScreens } from './customers/routes';
import { galleryScreens, type GalleryRoutes } from './gallery/routes';
import { type HouseDetailRoutes, houseDetailScreens } from './house-detail/routes';
import { type HouseEntryRoutes, houseEntryScreens } from './house-entry/routes';
import { type HouseSearchRoutes, houseSearchScreens } from './house-search/routes';
import { sharingScreens, type SharingRoutes } from './sharing/routes';
import { type TabRoutes, tabScreens } from './tabs/routes';
import { upcomingScreens, type UpcomingRoutes } from './upcoming';
import { type ViewingRoutes, viewingScreens } from './viewings/routes';
import { type WidgetRoutes, widgetScreens } from './widgets/routes';
import { type WorkbenchRoutes, workbenchScreens } from './workbench/routes';

/** Every screen by its route name, with its parameters. */
export type Routes = AccountRoutes &
  TabRoutes &
  WidgetRoutes &
  HouseSearchRoutes &
  HouseDetailRoutes &
  HouseEntryRoutes &
  WorkbenchRoutes &
  ComplaintRoutes &
  CustomerRoutes &
  CustomerDetailRoutes &
  CardRoutes &
  GalleryRoutes &
  ViewingRoutes &
  SharingRoutes &
  UpcomingRoutes;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- this is how React Navigation learns of them
    interface RootParamList extends Routes {}
  }
}

const notBuilt: LoadScreen = () => require('./widgets/page/NotBuilt').NotBuilt;

const folders: Screens<Record<string, unknown>>[] = [
  { load: Object.fromEntries(upcomingScreens.map((name) => [name, notBuilt])), swipeBack: [] },
  accountScreens,
  tabScreens,
  widgetScreens,
  houseSearchScreens,
  houseDetailScreens,
  houseEntryScreens,
  workbenchScreens,
  complaintScreens,
  customerScreens,
  customerDetailScreens,
  cardScreens,
  viewingScreens,
  sharingScreens,
  galleryScreens,
];

export const routeTable = Object.fromEntries(
  folders.flatMap(({ load, swipeBack }) =>
    Object.entries(load).map(([name, loadScreen]) => [
      name,
      {
        get screen() {
          return loadScreen();
        },
        hasSwipeBack: swipeBack.includes(name),
      },
    ]),
  ),
);
