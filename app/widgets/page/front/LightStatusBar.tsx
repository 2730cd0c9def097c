import { StatusBar } from 'expo-status-bar';
import { useEffect, useSyncExternalStore } from 'react';

import { useIsFront } from './useIsFront';

/** How many pages that the broker sees are dark at the top, less the white windows over them. */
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

function StatusBarOfPage({ style }: { style: 'light' | 'dark' }) {
  const isFront = useIsFront();
  useEffect(() => {
    if (!isFront) return;
    const pages = style === 'light' ? 1 : -1;
    count(pages);
    return () => count(-pages);
  }, [isFront, style]);
  return isFront && <StatusBar style={style} />;
}

/** Makes clock and battery white for as long as the broker sees this page or window. Elsewhere they are dark. */
export const LightStatusBar = () => <StatusBarOfPage style="light" />;

/** For a white window over a page that may be dark at the top. */
export const DarkStatusBar = () => <StatusBarOfPage style="dark" />;
