import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let last = 0;

/** Keeps the screen on, where the phone or the browser allows it, until the returned function is called. */
export function keepAwake() {
  const tag = `awake ${++last}`;
  const begun = activateKeepAwakeAsync(tag).catch(() => {});
  return () => void begun.then(() => deactivateKeepAwake(tag)).catch(() => {});
}
