import { reloadAppAsync } from 'expo';
import { File, Paths } from 'expo-file-system';

import { untilInFront } from '../../core/time/untilInFront';

/** So long after the first screen (in ms) expo-updates hears of errors, and may bring scripts that have none. */
const IT_LISTENS = 10_000;
/** In ms. An error that is back sooner doesn't start the app anew: it might do so for ever. */
const ONE_RESTART = 600_000;

/** Outlives the scripts, and can be read at once. */
const trace = () => new File(Paths.cache, 'restarted');
const hasRestarted = () => trace().exists && Date.now() - (trace().lastModified ?? 0) < ONE_RESTART;

let firstScreenAt = Infinity;
export const tellFirstScreen = () => void (firstScreenAt = Date.now());

/** Once the app has started anew by itself, expo-updates hears nothing any more. */
export const isLeftToUpdates = () =>
  !__DEV__ && !(Date.now() - firstScreenAt > IT_LISTENS) && !hasRestarted();

export function startAnew() {
  if (__DEV__ || hasRestarted()) return;
  try {
    trace().create({ overwrite: true });
  } catch {
    return;
  }
  void untilInFront().then(() => reloadAppAsync());
}

/**
 * React Native closes the screen after an uncaught error, for instance in a timer. An Android then stays blank until
 * the broker swipes the app away.
 */
export function outliveErrors() {
  if (__DEV__) return;
  const report = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (!isFatal || isLeftToUpdates()) return report(error, isFatal);
    report(error, false);
    startAnew();
  });
}
