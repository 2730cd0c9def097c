import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { emitNamed, listenNamed } from '../../core/events';

/** Runs `reload` whenever the whole screen is to be loaded again. Returns the function that asks for that. */
export function useScreenReload(reload: () => void) {
  const name = `reload ${useContext(NavigationRouteContext)?.key}`;
  const act = useEffectEvent(reload);
  useEffect(() => listenNamed(name, () => act()), [name]);
  return () => emitNamed(name);
}
