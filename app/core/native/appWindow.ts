import { useLayoutEffect } from 'react';

let isClosing = false;

/**
 * Whether a screen closes only because all of the app does. An Android draws the app anew after another display size, or
 * when it is unfolded, and the broker hasn't left anything then.
 */
export const isAppClosing = () => isClosing;

/** For the root of the app. Its layout effects end before any effect of a screen does. */
export function useAppWindow() {
  useLayoutEffect(() => {
    isClosing = false;
    return () => void (isClosing = true);
  }, []);
}
