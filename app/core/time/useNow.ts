import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;
/** In ms after the full minute. */
const LATEST_MOMENT = 50_000;

type Tell = (hasReturned: boolean) => void;

/** Strikes once a minute, so many whole ms after the full one as `chooseMoment` says when the clock is started. */
function createClock(chooseMoment: () => number) {
  const listeners = new Set<Tell>();
  let stop: (() => void) | undefined;

  function start() {
    const moment = chooseMoment();
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => (timer = setTimeout(() => tick(false), MINUTE - ((Date.now() - moment) % MINUTE)));
    function tick(hasReturned: boolean) {
      clearTimeout(timer);
      wait();
      listeners.forEach((tell) => tell(hasReturned));
    }
    wait();
    const returning = AppState.addEventListener('change', (state) => state === 'active' && tick(true));
    return () => {
      clearTimeout(timer);
      returning.remove();
    };
  }

  return (tell: Tell) => {
    listeners.add(tell);
    stop ??= start();
    return () => {
      listeners.delete(tell);
      if (listeners.size) return;
      stop?.();
      stop = undefined;
    };
  };
}

/** Calls `tell` whenever the clock's minute changes, and when the broker returns to the app. It learns which of them. */
export const onMinute = createClock(() => 0);

/**
 * The same for what asks the office, at a random moment of each minute: all phones have the same time, and would
 * otherwise ask at once.
 */
export const onOwnMinute = createClock(() => Math.floor(Math.random() * LATEST_MOMENT));

/**
 * The current time down to the minute, in ms. A screen is drawn again when it
 * changes. With `Date.now()` it would go on showing the time at which it was opened.
 */
export const useNow = () => useSyncExternalStore(onMinute, () => Math.floor(Date.now() / MINUTE) * MINUTE);

/** The first moment of today, in ms. It changes at midnight. */
export const useToday = () => useSyncExternalStore(onMinute, () => new Date().setHours(0, 0, 0, 0));
