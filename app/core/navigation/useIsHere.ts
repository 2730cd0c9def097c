import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

import { isInFront } from './frontScreen';

/**
 * Returns a function that tells whether the broker is on this screen: also while an iPhone still swipes the one above away.
 */
export function useIsHere() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return () => (navigation?.isFocused() ?? true) || (!!route && isInFront(route.key));
}
