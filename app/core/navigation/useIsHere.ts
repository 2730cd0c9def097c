import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

import { isInFront } from './frontScreen';

/** Returns a function that tells whether a tap can be meant for this screen now. */
export function useTakesTaps() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return () => (navigation?.isFocused() ?? true) || (!!route && isInFront(route.key));
}
