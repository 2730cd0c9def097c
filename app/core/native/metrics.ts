import Constants from 'expo-constants';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isIOS, isWeb } from './platform';

// Read once, since the app stands upright on phones. What has to follow a browser's window or a phone that he unfolds
// takes `useWindowDimensions`. What stands at an edge takes `useSafeAreaInsets`: the phone's bars come and go.
const window = upright(Dimensions.get('window'));
// At a cold start some phones have not measured their bars yet.
const insets = initialWindowMetrics?.insets ?? { top: Constants.statusBarHeight, bottom: 0 };
const isPad = Platform.OS === 'ios' && Platform.isPad;
const isTV = Platform.isTV;

/** In a browser the app may start on a phone that lies on its side. He will turn it, and the app stays as it is. */
function upright(now: { width: number; height: number }) {
  const isLying = isWeb && now.width > now.height && document.documentElement.classList.contains('phone');
  // Its own bars take some of the lesser side.
  return isLying
    ? { width: Math.min(globalThis.screen.width, globalThis.screen.height), height: now.width }
    : now;
}

export function getPageDimensions() {
  const { width, height } = window;
  const statusBarHeight = insets.top;
  const statusButtonHeight = insets.bottom;
  return {
    width,
    height,
    statusBarHeight,
    statusButtonHeight,
    contentHeight: height - statusBarHeight - statusButtonHeight,
  };
}

const { width, height } = window;

/** The window's measures, in points. */
export const screen = { width, height };

/** The phone's kind and the heights of its bars. */
export const system = {
  isIOS,
  isIphoneX: isIOS && !isPad && !isTV && insets.top > 0,
  Version: Platform.Version,
  DeviceInfo: {
    topSafe: insets.top,
    bottomSafe: insets.bottom,
    statusHeight: insets.top,
    navHeight: isIOS ? 44 : 49,
    tabbarHeight: 49,
  },
};
