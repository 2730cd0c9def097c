import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from '../page/useIsFront';

/** The action waits until its screen is in front, and then runs once however often it was called. */
export function useWhenInFront(action: () => void) {
  const isFront = useIsFront();
  const isDue = useRef(false);
  const act = useEffectEvent(action);

  useEffect(() => {
    if (!isFront || !isDue.current) return;
    isDue.current = false;
    act();
  }, [isFront]);

  return () => {
    if (isFront) action();
    else isDue.current = true;
  };
}
