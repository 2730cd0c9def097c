import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from './useIsFront';

/**
 * Returns a function that runs the action at once, or, behind another screen, once
 * when this one is in front again.
 */
export function useWhenInFront(action: () => void) {
  const isFront = useIsFront();
  // A ref keeps the returned function the same when the screen comes or goes. With a
  // new one, long lists would be drawn again.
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
