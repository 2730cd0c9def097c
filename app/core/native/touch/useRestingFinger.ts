import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** In ms: a finger that hasn't moved by then means a tap, not a scroll. */
const SCROLL_OR_TAP = 50;
/** In points: a resting finger moves by no more than this. */
const TREMBLE = 10;

/**
 * For a `Pressable` in a list: runs `act` as soon as a finger rests on it, before the tap is complete.
 *
 * Browsers delay timers while a finger is down, and `onPressIn` with them, but go on
 * drawing: so frames are counted. After a scroll `onPressIn` still comes and is ignored.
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
