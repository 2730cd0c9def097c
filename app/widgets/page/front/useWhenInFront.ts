import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from './useIsFront';

/** Returns a function that runs the action once its screen is in front, and only once however often it was called. */
export function useWhenInFront(action: () => void) {
  const isFront = useIsFront();
  // A ref, so that the function stays the same when the screen changes: long lists would be drawn again for a new one.
  const isFrontNow = useRef(isFront);
  const isDue = useRef(false);
  const act = useEffectEvent(action);

  useEffect(() => {
    isFrontNow.current = isFront;
    if (!isFront || !isDue.current) return;
    isDue.current = false;
    act();
  }, [isFront]);

  return () => {
    if (isFrontNow.current) action();
    else isDue.current = true;
  };
}
