import { reloadAppAsync } from 'expo';
import { File, Paths } from 'expo-file-system';
import * as Updates from 'expo-updates';

import { untilInFront } from '../../core/time/untilInFront';

/** So long after the start (in ms) expo-updates hears of errors, and may bring scripts that have none. */
const IT_LISTENS = 10_000;
/** In ms. An error that is back sooner doesn't start the app anew: it might do so for ever. */
const ONE_RESTART = 600_000;

/** Outlives the scripts, and can be read at once. */
const trace = () => new File(Paths.cache, 'restarted');
const hasRestarted = () => trace().exists && Date.now() - (trace().lastModified ?? 0) < ONE_RESTART;

let startedAt = 0;

/** On Androids it hears nothing of scripts that have replaced others since the app was opened, as after an update. */
export const isLeftToUpdates = () =>
  !__DEV__ && Updates.isEnabled && !Updates.latestContext.restartCount && Date.now() - startedAt < IT_LISTENS;

/** Begins with the newest scripts that the phone has. */
export const restart = () => Updates.reloadAsync().catch(() => reloadAppAsync());

export function startAnew() {
  if (__DEV__ || hasRestarted()) return;
  try {
    trace().create({ overwrite: true });
  } catch {}
  // A full phone may not have stored it.
  if (hasRestarted()) void untilInFront().then(restart);
}

/**
 * React Native closes the screen after an uncaught error, for instance in a timer. An Android then stays blank until
 * the broker swipes the app away.
 */
export function outliveErrors() {
  if (__DEV__) return;
  startedAt = Date.now();
  const report = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (!isFatal || isLeftToUpdates()) return report(error, isFatal);
    report(error, false);
    startAnew();
  });
}
