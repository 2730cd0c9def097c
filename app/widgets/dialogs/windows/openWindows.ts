import { type ReactNode, useSyncExternalStore } from 'react';

/** The window of the app itself. Each open dialog is one more above it. */
export const APP_WINDOW = 'app';

type Drawn = { key: number; window: string; element: ReactNode; onBack?: () => void };

// A phone shows each dialog in a window of its own, above all that the screens draw. Whatever has to cover
// everything is therefore drawn inside the window that is in front.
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

/** Returns the function that takes the window away again. */
export function addWindow(id: string) {
  change({ windows: [...state.windows, id] });
  return () => change({ windows: state.windows.filter((other) => other !== id) });
}

/** For a window that has gone behind with its screen: what is drawn above it waits there with it. */
export function keepWindow(id: string) {
  change({ kept: [...state.kept, id] });
  return () => change({ kept: state.kept.filter((other) => other !== id) });
}

/**
 * Draws an element above all that is open, from any code. What opens later lies above it. `onBack` hears the hardware
 * back key in place of the dialog under the element.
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

/** Everything drawn above the content of a window. What outlives its window moves to the app's own. */
const drawnIn = (id: string, { windows, kept, drawn }: typeof state) =>
  drawn.filter(({ window }) => ([...windows, ...kept].includes(window) ? window : APP_WINDOW) === id);

/** What lies between the broker and the content of this window, if anything does. */
export const coverOf = (id: string) => drawnIn(id, state).at(-1);

/** What a window has to draw above its own content. */
export function useWindow(id: string) {
  const now = useSyncExternalStore(subscribe, () => state);
  return { isFront: now.windows.at(-1) === id, drawn: drawnIn(id, now) };
}
