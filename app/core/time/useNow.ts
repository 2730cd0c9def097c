import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

function start() {
  let timer: ReturnType<typeof setTimeout>;
  function tick() {
    clearTimeout(timer);
    timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
    listeners.forEach((tell) => tell());
  }
  timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
  const returning = AppState.addEventListener('change', (state) => state === 'active' && tick());
  return () => {
    clearTimeout(timer);
    returning.remove();
  };
}

/** Calls `tell` whenever the clock's minute changes, and when the broker returns to the app. */
export function onMinute(tell: () => void) {
  listeners.add(tell);
  stop ??= start();
  return () => {
    listeners.delete(tell);
    if (listeners.size) return;
    stop?.();
    stop = undefined;
  };
}

/**
 * The current time down to the minute, in ms. A screen is drawn again when it
 * changes. With `Date.now()` it would go on showing the time at which it was opened.
 */
export const useNow = () => useSyncExternalStore(onMinute, () => Math.floor(Date.now() / MINUTE) * MINUTE);

/** The first moment of today, in ms. It changes at midnight. */
export const useToday = () => useSyncExternalStore(onMinute, () => new Date().setHours(0, 0, 0, 0));
