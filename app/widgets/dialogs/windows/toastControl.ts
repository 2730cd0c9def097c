import { AccessibilityInfo, Animated } from 'react-native';

import { isWeb } from '../../../core/native/platform';
import { listenForSilence } from '../../../core/time/listenForSilence';

const FADE = 200;
const STRENGTH = 0.7;

type Notice = {
  text: string;
  onHidden?: () => void;
  /** A hint, such as the number of rows found. It replaces another hint, but no other toast. */
  isRemark?: boolean;
  duration?: number;
};

const opacity = new Animated.Value(0);
const subscribers = new Set<() => void>();
let notice: Notice | undefined;
/** It begins anew when the broker returns from another app, where he can't have read the toast. */
let time: ReturnType<typeof listenForSilence> | undefined;

function put(next: Notice | undefined) {
  const gone = notice;
  notice = next;
  subscribers.forEach((notify) => notify());
  gone?.onHidden?.();
}

const fadeTo = (toValue: number) =>
  Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: !isWeb }).start();

function close() {
  time?.end();
  fadeTo(0);
  time = listenForSilence(FADE, () => {
    time?.end();
    put(undefined);
  });
}

/**
 * Browsers read a toast out by its role, phones don't. The next screen often opens together with one, and an iPhone
 * would break it off to read that.
 */
function readOut({ text, isRemark }: Notice) {
  if (isWeb) return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: isRemark ? 'low' : 'high' });
}

/** The app's toast. A new text replaces the old one. */
export const appToast = {
  opacity,
  close,
  show(next: Notice) {
    if (next.isRemark && appToast.isTaken()) return;
    time?.end();
    time = undefined;
    put(next);
    readOut(next);
  },
  /** Whether a toast shows that no hint may replace. */
  isTaken: () => !!notice && !notice.isRemark,
  /** A hint is about what the broker sees, so it goes with that. */
  endRemark() {
    if (notice?.isRemark) close();
  },
  /** Called when the toast is drawn, which begins its time. Moved to another window, it would have lost its opacity. */
  appear() {
    time ??= listenForSilence(notice?.duration ?? 2000, close);
    fadeTo(STRENGTH);
  },
  /** Drops the toast when the app itself is taken down, as between tests. */
  end() {
    time?.end();
    notice = undefined;
  },
  current: () => notice,
  subscribe(notify: () => void) {
    subscribers.add(notify);
    return () => void subscribers.delete(notify);
  },
};
