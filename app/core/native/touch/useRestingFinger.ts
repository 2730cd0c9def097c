import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** After so many milliseconds a finger that hasn't moved means a tap, not a scroll. */
const SCROLL_OR_TAP = 50;
/** A resting finger moves up to this far, in points. */
const TREMBLE = 10;

/**
 * For a `Pressable` in a list: `act` runs as soon as a finger rests on it, before the tap is complete.
 *
 * A browser holds back its timers while a finger is down, and with them `onPressIn`; but it goes on drawing. After a
 * scroll `onPressIn` still comes, and means nothing.
 */
export function useRestingFinger(act: (() => void) | undefined) {
  const frame = useRef(0);
  const start = useRef({ pageX: 0, pageY: 0 });
  const isScrolling = useRef(false);
  const stop = () => cancelAnimationFrame(frame.current);
  function wait(frames: number) {
    frame.current = requestAnimationFrame(() => (frames > 1 ? wait(frames - 1) : act?.()));
  }
  const delay = { unstable_pressDelay: SCROLL_OR_TAP };
  if (!act) return delay;
  return {
    ...delay,
    onTouchStart({ nativeEvent: { touches } }: GestureResponderEvent) {
      start.current = touches[0];
      isScrolling.current = false;
      wait(3);
    },
    onTouchMove({ nativeEvent: { touches } }: GestureResponderEvent) {
      stop();
      const { pageX, pageY } = start.current;
      isScrolling.current ||= Math.hypot(touches[0].pageX - pageX, touches[0].pageY - pageY) > TREMBLE;
    },
    onTouchCancel() {
      stop();
      isScrolling.current = true;
    },
    onPressIn() {
      if (!isScrolling.current) act();
    },
  };
}
