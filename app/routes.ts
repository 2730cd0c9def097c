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
import { type SurveyNoteRoutes, surveyNoteScreens } from './surveys-notes/routes';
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
  SurveyNoteRoutes &
  UpcomingRoutes;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- this is how React Navigation learns of them
    interface RootParamList extends Routes {}
  }
}

const notBuilt: LoadScreen = () => require('./widgets/page/failures/NotBuilt').NotBuilt;
type UpcomingName = keyof UpcomingRoutes;
const upcoming = Object.fromEntries(upcomingScreens.map((name) => [name, notBuilt]));

const folders = [
  { load: upcoming as Record<UpcomingName, LoadScreen>, swipeBack: [], needs: {} },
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
  surveyNoteScreens,
  galleryScreens,
];

type Screen = { readonly screen: ReturnType<LoadScreen>; hasSwipeBack: boolean; needs?: readonly string[] };
export type RouteTable = Record<string, Screen>;
type NameIn<Folder> = Folder extends { load: infer Loaders } ? keyof Loaders : never;

const screens = Object.fromEntries(
  folders.flatMap(({ load, swipeBack, needs }: Screens<Record<string, unknown>>) =>
    Object.entries(load).map(([name, loadScreen]): [string, Screen] => [
      name,
      {
        get screen() {
          return loadScreen();
        },
        hasSwipeBack: swipeBack.includes(name),
        needs: (needs as Record<string, readonly string[]>)[name],
      },
    ]),
  ),
) as Record<NameIn<(typeof folders)[number]>, Screen>;

// Fails where `Routes` has a folder that `folders` lacks. What stands within the tabs is opened by them.
export const routeTable: RouteTable = screens satisfies Record<
  Exclude<keyof Routes, keyof TabRoutes>,
  Screen
>;
