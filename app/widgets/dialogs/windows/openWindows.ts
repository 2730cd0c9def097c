import { type ReactNode, useSyncExternalStore } from 'react';

import type { OpenWindow } from './windowRule';
import { allWindows, onWindows, whenStill } from './windowTurns';

/** The window of the app itself. Each open dialog is one more above it. */
export const APP_WINDOW = 'app';

type Drawn = { key: number; window: string; element: ReactNode; onBack?: () => void };

// On a phone each dialog is a window of its own, above everything that the screens
// draw. So what has to cover all of it is drawn inside the window in front.
let drawn: readonly Drawn[] = [];
let lastKey = 0;
const subscribers = new Set<() => void>();

function change(next: readonly Drawn[]) {
  drawn = next;
  subscribers.forEach((notify) => notify());
}

function subscribe(notify: () => void) {
  subscribers.add(notify);
  return () => void subscribers.delete(notify);
}

const isOpen = ({ wish, phase }: OpenWindow) => wish === 'open' && phase !== 'waiting';
const frontOf = (windows: readonly OpenWindow[]) => windows.findLast(isOpen)?.id ?? APP_WINDOW;

/** Whether a dialog or sheet is open. */
export const hasOpenWindow = () => allWindows().some(isOpen);

/** Settles when no dialog or sheet is open. */
export function allWindowsClosed() {
  return new Promise<void>((settle) => {
    const check = () => {
      if (hasOpenWindow()) return;
      stop();
      settle();
    };
    const stop = onWindows(check);
    check();
  });
}

/**
 * Draws an element above everything that is open, from any code. Windows that open
 * later cover it. `onBack` gets the hardware back key instead of the dialog below.
 */
export function drawAbove(element: ReactNode, onBack?: () => void, window = frontOf(allWindows())) {
  const key = ++lastKey;
  change([...drawn, { key, window, element, onBack }]);
  return {
    redraw: (next: ReactNode) =>
      change(drawn.map((one) => (one.key === key ? { ...one, element: next } : one))),
    // It may hold a window that is still opening.
    remove: () => whenStill(() => change(drawn.filter((one) => one.key !== key))),
  };
}

/** For a window of the app itself: it stays when another screen covers the dialog that is open now. */
export const drawApart = (element: ReactNode) => drawAbove(element, undefined, APP_WINDOW);

/** What is drawn above the content of a window. If its window has gone, it moves to the app's own. */
function drawnIn(id: string, windows: readonly OpenWindow[], all: readonly Drawn[]) {
  const isThere = (window: string) => windows.some((one) => one.id === window && one.wish !== 'closed');
  return all.filter(({ window }) => (isThere(window) ? window : APP_WINDOW) === id);
}

/** The uppermost element that covers the content of this window, if there is one. */
export const coverOf = (id: string) => drawnIn(id, allWindows(), drawn).at(-1);

export function useWindow(id: string) {
  const windows = useSyncExternalStore(onWindows, allWindows);
  const all = useSyncExternalStore(subscribe, () => drawn);
  return { isFront: frontOf(windows) === id, drawn: drawnIn(id, windows, all) };
}
