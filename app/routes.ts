import * as account from './account/routes';
import type { JoinedRoutes, LoadScreen, Screens } from './core/navigation/Screens';
import * as customerDetail from './customer-detail/routes';
import * as customers from './customers/routes';
import * as houseDetail from './house-detail/routes';
import * as houseEntry from './house-entry/routes';
import * as houseSearch from './house-search/routes';
import * as sharing from './sharing/routes';
import * as tabs from './tabs/routes';
import * as viewings from './viewings/routes';
import * as widgets from './widgets/routes';
import * as workbench from './workbench/routes';

/** The areas that brokers use all day share one script, which loads faster than many small ones. */
const everyday = [
  account,
  customerDetail,
  customers,
  houseDetail,
  houseEntry,
  houseSearch,
  sharing,
  tabs,
  viewings,
  widgets,
  workbench,
];

/** Each of these areas has a script of its own. A browser loads them last. */
const areas = [
  () => import('./cards/routes'),
  () => import('./chat/routes'),
  () => import('./complaints/routes'),
  () => import('./entrustment/routes'),
  () => import('./gallery/routes'),
  () => import('./leads/routes'),
  () => import('./notes/routes'),
  () => import('./older-house-lists/routes'),
  () => import('./outlets/routes'),
  () => import('./surveys/routes'),
];

type Built = (typeof everyday)[number] | Awaited<ReturnType<(typeof areas)[number]>>;

/** All screens by their route names, with their parameters. */
export type Routes = JoinedRoutes<Built['screens']> & tabs.TabRoutes;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- this is how React Navigation learns of them
    interface RootParamList extends Routes {}
  }
}

export type RouteTable = Record<
  string,
  { readonly screen: ReturnType<LoadScreen>; hasSwipeBack: boolean; needs?: readonly string[] }
>;

/** The parameters that a screen needs. Without any it opens on its own. */
const namesOfTrue = (needed?: Record<string, boolean>) =>
  needed && Object.keys(needed).filter((name) => needed[name]);

const tableOf = ({ load, swipeBack, needs }: Screens<any>): RouteTable =>
  Object.fromEntries(
    Object.entries(load).map(([name, loadScreen]) => [
      name,
      {
        get screen() {
          return loadScreen();
        },
        hasSwipeBack: swipeBack.includes(name),
        needs: namesOfTrue((needs as Record<string, Record<string, boolean> | undefined>)[name]),
      },
    ]),
  );

/**
 * Passes on the screens of each area as soon as its script is loaded. Returns whether all could be loaded.
 */
export async function fetchScreens(tell: (screens: RouteTable) => void) {
  everyday.forEach(({ screens }) => tell(tableOf(screens)));
  const fetched = areas.map(async (fetchArea) => tell(tableOf((await fetchArea()).screens)));
  const outcomes = await Promise.allSettled(fetched);
  return outcomes.every(({ status }) => status === 'fulfilled');
}
