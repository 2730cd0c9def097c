import type { HostInstance, ViewProps } from 'react-native';

import { forgetTouch, isHeldTouch, isStrayTouch, isTaken } from './doubleTaps';

/** A touch hits the button's own view or one inside it. */
const isSameButton = (one: HostInstance, other: HostInstance) =>
  one.isConnected && [one, one.parentElement].some((part) => part === other || part === other.parentElement);

const guard: Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchCancel'> = {
  // React Native asks the views from the root inwards who takes a touch, also in the
  // windows above the app. What the root takes reaches no button.
  onStartShouldSetResponderCapture(event) {
    const { touches, timestamp: time, pageX: x, pageY: y } = event.nativeEvent;
    const on = event.target as HostInstance;
    if (touches.length > 1) return false;
    return isHeldTouch(on) || isStrayTouch({ x, y, time, on }, isSameButton) || isTaken();
  },
  onTouchCancel: forgetTouch,
};

/** For the root of the app: keeps the second half of a double tap from what the first half has opened. */
export const useDoubleTapGuard = () => guard;
