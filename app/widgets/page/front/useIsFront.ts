import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useSyncExternalStore } from 'react';

/** False inside the pages of a tab view that are swiped away. */
export const FrontContext = createContext(true);

/** False in a dialog from `openDialog` while another screen covers the one on which it was opened. */
export const AskerContext = createContext(true);

/** Whether the broker sees this: its screen is in front, and so is the tab page that it may stand on. */
export const useIsFront = () => useFocus(useContext(FrontContext));

export const useIsFrontScreen = () => useFocus(true);

// Screen and page as a single value: else a page that is swiped away would be
// drawn again whenever its screen comes or goes.
function useFocus(isFrontPage: boolean) {
  const navigation = useContext(NavigationContext);
  const isAskerFront = useContext(AskerContext);
  const subscribe = (changed: () => void) => {
    const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(
    subscribe,
    () => isFrontPage && isAskerFront && (navigation?.isFocused() ?? true),
  );
}
