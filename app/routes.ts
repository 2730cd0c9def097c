import type { JoinedRoutes, LoadScreen, Screens } from './core/navigation/Screens';
import * as gallery from './gallery/routes';
import * as tabs from './tabs/routes';
import { upcomingScreens, type UpcomingRoutes } from './upcoming';
import * as widgets from './widgets/routes';

/**
 * The areas of work. Each brings its own script, which a browser fetches once the first screen stands. What several of
 * them show comes before, with the gallery.
 */
const areas = [
  () => import('./account/routes'),
  () => import('./cards/routes'),
  () => import('./complaints/routes'),
  () => import('./customer-detail/routes'),
  () => import('./customers/routes'),
  () => import('./entrustment/routes'),
  () => import('./house-detail/routes'),
  () => import('./house-entry/routes'),
  () => import('./house-search/routes'),
  () => import('./leads/routes'),
  () => import('./outlets/routes'),
  () => import('./sharing/routes'),
  () => import('./surveys-notes/routes'),
  () => import('./viewings/routes'),
  () => import('./workbench/routes'),
];

type Built = typeof tabs | typeof widgets | typeof gallery | Awaited<ReturnType<(typeof areas)[number]>>;
type BuiltRoutes = JoinedRoutes<Built['screens']>;

/** Every screen by its route name, with its parameters. */
export type Routes = BuiltRoutes & tabs.TabRoutes & UpcomingRoutes;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- this is how React Navigation learns of them
    interface RootParamList extends Routes {}
  }
}

const notBuilt: LoadScreen = () => require('./widgets/page/failures/NotBuilt').NotBuilt;
// Fails with the name of a screen that is built and still in `upcoming.ts`.
const stillToCome: readonly Exclude<keyof UpcomingRoutes, keyof BuiltRoutes>[] = upcomingScreens;
const upcoming = {
  load: Object.fromEntries(stillToCome.map((name) => [name, notBuilt])),
  swipeBack: [],
  needs: {},
};

export type RouteTable = Record<
  string,
  { readonly screen: ReturnType<LoadScreen>; hasSwipeBack: boolean; needs?: readonly string[] }
>;

const tableOf = ({ load, swipeBack, needs }: Screens<any>): RouteTable =>
  Object.fromEntries(
    Object.entries(load).map(([name, loadScreen]) => [
      name,
      {
        get screen() {
          return loadScreen();
        },
        hasSwipeBack: swipeBack.includes(name),
        needs: (needs as Record<string, readonly string[]>)[name],
      },
    ]),
  );

/** Tells of the screens of each area as soon as its script is there. Answers whether all have come. */
export async function fetchScreens(tell: (screens: RouteTable) => void) {
  [upcoming, tabs.screens, widgets.screens, gallery.screens].forEach((screens) => tell(tableOf(screens)));
  const fetched = areas.map(async (fetchArea) => tell(tableOf((await fetchArea()).screens)));
  const outcomes = await Promise.allSettled(fetched);
  return outcomes.every(({ status }) => status === 'fulfilled');
}
