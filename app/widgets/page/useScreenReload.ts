import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { emitNamed, listenNamed } from '../../core/events';

/** Joins in when the whole screen is loaded again, and answers what sets that off. Other screens don't hear it. */
export function useScreenReload(reload: () => void) {
  const name = `reload ${useContext(NavigationRouteContext)?.key}`;
  const act = useEffectEvent(reload);
  useEffect(() => listenNamed(name, () => act()), [name]);
  return () => emitNamed(name);
}
