import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { PrivacyAuthorization } from '../account/PrivacyAuthorization';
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
  const [others, setOthers] = useState<RouteTable>();
  const missed = useRef<NavigationAction>(undefined);

  useEffect(() => {
    void getPrivacyRemind().then(async (name) => {
      // What can't be fetched says so in its own place.
      await startScreens[name].fetch().catch(() => {});
      setFirst(name);
    });
  }, []);

  const fetchOthers = () => import('../routes').then(({ routeTable }) => setOthers(routeTable));
  useEffect(() => {
    if (!first) return;
    const timer = setTimeout(() => void fetchOthers().catch(() => {}), FIRST_PICTURES);
    return () => clearTimeout(timer);
  }, [first]);

  useEffect(() => {
    if (others && missed.current) navigationRef.dispatch(missed.current);
  }, [others]);

  /** Opens a screen that isn't there yet as soon as it is. */
  function onUnhandledAction(action: NavigationAction) {
    if (others) return;
    missed.current = action;
    void fetchOthers().catch(() => globalToast.show('页面加载失败，请检查网络后重试'));
  }

  return { first, screens: { ...others, ...start }, onUnhandledAction };
}
