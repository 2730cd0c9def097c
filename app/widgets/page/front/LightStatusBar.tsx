import { NavigationContext } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useContext, useEffect } from 'react';

import { isIOS } from '../../../core/native/platform';
import { useIsFront } from './useIsFront';

/**
 * Makes clock and battery white for as long as the broker sees this page. Elsewhere they are dark. On an iPhone
 * the navigator's screen decides, also behind windows, and `StatusBar` does nothing.
 */
export function LightStatusBar() {
  const isFront = useIsFront();
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    if (!isIOS || !isFront) return;
    // Tabs have no bar of their own: it belongs to the screen that holds them.
    const screen = navigation?.getParent() ?? navigation;
    const paint = (statusBarStyle: 'light' | 'dark') => screen?.setOptions({ statusBarStyle } as object);
    paint('light');
    return () => paint('dark');
  }, [navigation, isFront]);

  return isFront && <StatusBar style="light" />;
}
