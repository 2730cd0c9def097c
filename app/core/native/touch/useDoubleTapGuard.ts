import type { GestureResponderEvent, HostInstance, ViewProps } from 'react-native';

import { endTouch, isStrayTouch, isTaken } from './doubleTaps';

/** A touch hits the button's own view or one inside it. */
const isSameButton = (one: HostInstance, other: HostInstance) =>
  one.isConnected && [one, one.parentElement].some((part) => part === other || part === other.parentElement);

const placeOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({ x: pageX, y: pageY });

const guard: Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchCancel'> = {
  // React Native asks the views from the root inwards who takes a touch, also in the
  // windows above the app. What the root takes reaches no button.
  onStartShouldSetResponderCapture(event) {
    const { touches, timestamp } = event.nativeEvent;
    const touch = { ...placeOf(event), time: timestamp, on: event.target as HostInstance };
    return touches.length === 1 && (isStrayTouch(touch, isSameButton) || isTaken());
  },
  onTouchCancel: (event) => endTouch(placeOf(event)),
};

/** For the root of the app: keeps the second half of a double tap from what the first half has opened. */
export const useDoubleTapGuard = () => guard;
