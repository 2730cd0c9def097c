import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { PrivacyAuthorization } from '../account/PrivacyAuthorization';
import { useAppEvent } from '../core/events';
import { navigationRef, type RouteName } from '../core/navigation/navigation';
import { globalToast } from '../core/toast';
import type { RouteTable } from '../routes';
import { lateScreen } from '../widgets/page/lateScreen';
import { getPrivacyRemind } from './firstScreen';

/** The pictures of the first screen come before the scripts of the others. */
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
 * Where the app begins, and its screens by their route names. A browser fetches only what it begins with; the scripts of
 * all others follow while the broker looks at it.
 */
export function useScreens() {
  const [first, setFirst] = useState<RouteName>();
  const [others, setOthers] = useState<RouteTable>({});
  const [arrival, setArrival] = useState<'complete' | 'failed'>();
  const [waiting, setWaiting] = useState<readonly NavigationAction[]>([]);
  const forget = () => setWaiting([]);

  useEffect(() => {
    void getPrivacyRemind().then(async (name) => {
      // If it can't be fetched, its own place says so.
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

  /** Opens what has come by now, in the order in which it was asked for. */
  const openWaiting = useEffectEvent(() => {
    const place = waiting.findIndex((action) => !isThere(action));
    const [ready, missing] = place < 0 ? [waiting, []] : [waiting.slice(0, place), waiting.slice(place)];
    if (missing.length && arrival === 'failed') globalToast.show('页面加载失败，请检查网络后重试');
    const settled = arrival === 'failed' ? waiting : ready;
    // What is asked for at this very moment isn't among them, and waits on.
    setWaiting((now) => now.filter((action) => !settled.includes(action)));
    ready.forEach((action) => navigationRef.dispatch(action));
  });
  useEffect(() => {
    const timer = setTimeout(openWaiting);
    return () => clearTimeout(timer);
  }, [others, arrival]);
  // What one broker asked for must not open above the next one's sign-in.
  useAppEvent('sessionEnded', forget);

  /** Opens a screen that isn't there yet as soon as it is. Asked for twice it opens once. */
  function onUnhandledAction(action: NavigationAction) {
    const name = nameOf(action);
    const isOpenable = navigationRef.getRootState()?.routeNames.includes(name);
    if (!name || isOpenable || (arrival === 'complete' && !(name in others))) return;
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
