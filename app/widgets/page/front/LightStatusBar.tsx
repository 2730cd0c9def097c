import { StatusBar } from 'expo-status-bar';
import { useEffect, useSyncExternalStore } from 'react';

import { useIsFront } from './useIsFront';

/** How many pages that the broker sees are dark at the top. */
let darkPages = 0;
const subscribers = new Set<() => void>();

function count(more: number) {
  darkPages += more;
  subscribers.forEach((notify) => notify());
}
function subscribe(notify: () => void) {
  subscribers.add(notify);
  return () => void subscribers.delete(notify);
}

/** For the navigator: on an iPhone its screens decide, also behind windows, and `StatusBar` does nothing. */
export const useStatusBarStyle = () =>
  useSyncExternalStore(subscribe, () => (darkPages > 0 ? 'light' : 'dark'));

/** Makes clock and battery white for as long as the broker sees this page or window. Elsewhere they are dark. */
export function LightStatusBar() {
  const isFront = useIsFront();
  useEffect(() => {
    if (!isFront) return;
    count(1);
    return () => count(-1);
  }, [isFront]);
  return isFront && <StatusBar style="light" />;
}
