import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from './useIsFront';

/** Runs each time the broker comes back to the screen; not when it opens. */
export function useOnReturn(act: () => void) {
  const isFront = useIsFront();
  const wasLeft = useRef(false);
  const onReturn = useEffectEvent(act);
  useEffect(() => {
    if (isFront && wasLeft.current) onReturn();
    wasLeft.current = !isFront;
  }, [isFront]);
}
