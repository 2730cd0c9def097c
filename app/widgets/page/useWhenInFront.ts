import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from './useIsFront';

/** The action waits until its screen is in front, and then runs once however often it was called. */
export function useWhenInFront(action: () => void) {
  const isFront = useIsFront();
  // Kept aside, so that the answer stays the same when the screen changes: long lists would be drawn again for it.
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
