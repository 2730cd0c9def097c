import { StackActions } from '@react-navigation/native';

import { practicePhone } from '../../../phone/practicePhone';
import { isLatestStray, takesTaps } from '../native/touch/doubleTaps';
import { pressBackKey } from './hardwareBack';
import { navigate, navigationRef, type RouteName, whenReady } from './navigation';
import { NO_WAY_BACK } from './stackRouter';

/** Lets a tester press the back key, open any screen by its name, also before the first one is there, and wait for taps. */
export function connectTesterControls() {
  practicePhone.back = pressBackKey;
  practicePhone.takesTaps = takesTaps;
  practicePhone.hasDroppedTap = isLatestStray;
  practicePhone.open = (route, params) => whenReady(() => openScreen(route as RouteName, params));
}

function openScreen(route: RouteName, params?: object) {
  const isStacked = navigationRef.getRootState()?.routeNames.includes(route) && !NO_WAY_BACK.includes(route);
  if (isStacked) navigationRef.dispatch(StackActions.push(route, params));
  else navigate(route, params as never);
}
