import { type ReactNode, useSyncExternalStore } from 'react';

/** The window of the app itself. Each open dialog is one more above it. */
export const APP_WINDOW = 'app';

type Drawn = { key: number; window: string; element: ReactNode; onBack?: () => void };

// On a phone each dialog is a window of its own, above everything that the screens
// draw. So what has to cover all of it is drawn inside the window in front.
let state = { windows: [APP_WINDOW], kept: [] as string[], drawn: [] as Drawn[] };
let lastKey = 0;
const subscribers = new Set<() => void>();

function change(part: Partial<typeof state>) {
  state = { ...state, ...part };
  subscribers.forEach((notify) => notify());
}

function subscribe(notify: () => void) {
  subscribers.add(notify);
  return () => void subscribers.delete(notify);
}

/** Returns the function that removes the window again. */
export function addWindow(id: string) {
  change({ windows: [...state.windows, id] });
  return () => change({ windows: state.windows.filter((other) => other !== id) });
}

/** Settles when no dialog or sheet is open. */
export function allWindowsClosed() {
  return new Promise<void>((settle) => {
    const check = () => {
      if (state.windows.length > 1) return;
      stop();
      settle();
    };
    const stop = subscribe(check);
    check();
  });
}

/** For a window that is hidden with its screen: keeps what is drawn above it there until it is back. */
export function keepWindow(id: string) {
  change({ kept: [...state.kept, id] });
  return () => change({ kept: state.kept.filter((other) => other !== id) });
}

/**
 * Draws an element above everything that is open, from any code. Windows that open
 * later cover it. `onBack` gets the hardware back key instead of the dialog below.
 */
export function drawAbove(element: ReactNode, onBack?: () => void) {
  const key = ++lastKey;
  const window = state.windows.at(-1)!;
  change({ drawn: [...state.drawn, { key, window, element, onBack }] });
  return {
    redraw(next: ReactNode) {
      change({ drawn: state.drawn.map((one) => (one.key === key ? { ...one, element: next } : one)) });
    },
    remove() {
      change({ drawn: state.drawn.filter((one) => one.key !== key) });
    },
  };
}

/** What is drawn above the content of a window. If its window has gone, it moves to the app's own. */
const drawnIn = (id: string, { windows, kept, drawn }: typeof state) =>
  drawn.filter(({ window }) => ([...windows, ...kept].includes(window) ? window : APP_WINDOW) === id);

/** The uppermost element that covers the content of this window, if there is one. */
export const coverOf = (id: string) => drawnIn(id, state).at(-1);

export function useWindow(id: string) {
  const now = useSyncExternalStore(subscribe, () => state);
  return { isFront: now.windows.at(-1) === id, drawn: drawnIn(id, now) };
}
