import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { emitNamed, listenNamed } from '../../core/events';

/** Returns a function that reloads the whole screen: it runs the `reload` of every part that uses this hook. */
export function useScreenReload(reload: () => void) {
  const name = `reload ${useContext(NavigationRouteContext)?.key ?? ''}`;
  const act = useEffectEvent(reload);
  useEffect(() => listenNamed(name, () => act()), [name]);
  return () => emitNamed(name);
}
