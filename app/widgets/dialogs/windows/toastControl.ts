import { Animated } from 'react-native';

import { isWeb } from '../../../core/native/platform';

const FADE = 200;
const STRENGTH = 0.7;

type Notice = {
  text: string;
  onHidden?: () => void;
  /** Said in passing: it covers another remark, but no news. */
  isRemark?: boolean;
};

const opacity = new Animated.Value(0);
const subscribers = new Set<() => void>();
let notice: Notice | undefined;
let timer: ReturnType<typeof setTimeout>;

function put(next: Notice | undefined) {
  const gone = notice;
  notice = next;
  subscribers.forEach((notify) => notify());
  gone?.onHidden?.();
}

const fadeTo = (toValue: number) =>
  Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: !isWeb }).start();

function close() {
  clearTimeout(timer);
  fadeTo(0);
  timer = setTimeout(() => put(undefined), FADE);
}

/** The app's toast. A new text replaces the old one. */
export const appToast = {
  opacity,
  close,
  show({ duration = 2000, ...next }: Notice & { duration?: number }) {
    if (next.isRemark && notice && !notice.isRemark) return;
    clearTimeout(timer);
    put(next);
    timer = setTimeout(close, duration);
  },
  /** What was said in passing is about the screen in front, and goes with it. */
  leaveScreen() {
    if (notice?.isRemark) close();
  },
  /** Called by whoever draws it: a toast that moves to another window loses its fade on the way. */
  appear: () => fadeTo(STRENGTH),
  /** Forgets the toast together with whoever shows it. */
  end() {
    clearTimeout(timer);
    notice = undefined;
  },
  current: () => notice,
  subscribe(notify: () => void) {
    subscribers.add(notify);
    return () => void subscribers.delete(notify);
  },
};
