import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { PrivacyAuthorization } from '../account/PrivacyAuthorization';
import { useAppEvent } from '../core/events';
import { navigationRef, type RouteName } from '../core/navigation/navigation';
import { globalToast } from '../core/toast';
import type { RouteTable } from '../routes';
import { lateScreen } from '../widgets/page/lateScreen';
import { getPrivacyRemind } from './firstScreen';

/** Time (in ms) for the pictures of the first screen, before the scripts of the others load. */
const FIRST_PICTURES = 200;

const startScreens = {
  PrivacyAuthorization: lateScreen(async () => PrivacyAuthorization),
  Login: lateScreen(() => import('../account/Login').then(({ Login }) => Login)),
  TabHome: lateScreen(() => import('../tabs/TabHome').then(({ TabHome }) => TabHome)),
};

const start: RouteTable = Object.fromEntries(
  Object.entries(startScreens).map(([name, screen]) => [name, { screen, hasSwipeBack: false }]),
);

/**
 * The first screen, and all screens by their route names. A browser loads only the script of the first one,
 * and then those of the others in the background.
 */
export function useScreens() {
  const [first, setFirst] = useState<RouteName>();
  const [others, setOthers] = useState<RouteTable>({});
  const [arrival, setArrival] = useState<'complete' | 'failed'>();
  const [waiting, setWaiting] = useState<readonly NavigationAction[]>([]);
  const forget = () => setWaiting([]);

  useEffect(() => {
    void getPrivacyRemind().then(async (name) => {
      // If this fails, the screen itself shows the failure.
      await startScreens[name].fetch().catch(() => {});
      setFirst(name);
    });
  }, []);

  async function fetchOthers() {
    setArrival(undefined);
    const add = (more: RouteTable) => setOthers((earlier) => ({ ...earlier, ...more }));
    const hasAll = await import('../routes').then(({ fetchScreens }) => fetchScreens(add)).catch(() => false);
    setArrival(hasAll ? 'complete' : 'failed');
  }
  useEffect(() => {
    if (!first) return;
    const timer = setTimeout(() => void fetchOthers(), FIRST_PICTURES);
    return () => clearTimeout(timer);
  }, [first]);

  const isThere = (action: NavigationAction) => arrival === 'complete' || nameOf(action) in others;

  /** Opens the screens that have arrived, in the order in which they were requested. */
  const openWaiting = useEffectEvent(() => {
    const place = waiting.findIndex((action) => !isThere(action));
    const [ready, missing] = place < 0 ? [waiting, []] : [waiting.slice(0, place), waiting.slice(place)];
    if (missing.length && arrival === 'failed') globalToast.show('页面加载失败，请检查网络后重试');
    const settled = arrival === 'failed' ? waiting : ready;
    // Keeps actions that were added since the last render.
    setWaiting((now) => now.filter((action) => !settled.includes(action)));
    ready.forEach((action) => navigationRef.dispatch(action));
  });
  useEffect(() => {
    const timer = setTimeout(openWaiting);
    return () => clearTimeout(timer);
  }, [others, arrival]);
  // The next broker to sign in must not see the screens that the last one has requested.
  useAppEvent('sessionEnded', forget);

  /** Opens a missing screen as soon as its script has arrived. If it is requested twice, it opens once. */
  function onUnhandledAction(action: NavigationAction) {
    const name = nameOf(action);
    const isOpenable = navigationRef.getRootState()?.routeNames.includes(name);
    if (!name || isOpenable) return;
    if (arrival === 'complete' && !(name in others)) {
      if (__DEV__) console.error(`No screen is called ${name}.`);
      return;
    }
    setWaiting((earlier) => [...earlier.filter((one) => nameOf(one) !== name), action]);
    void fetchOthers();
  }

  return {
    first,
    screens: { ...others, ...start },
    onUnhandledAction,
    isWaiting: waiting.length > 0,
    stopWaiting: forget,
  };
}

const nameOf = ({ payload }: NavigationAction) => (payload as { name?: string } | undefined)?.name ?? '';
