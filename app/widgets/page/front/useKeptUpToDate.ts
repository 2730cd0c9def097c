import { useEffect, useEffectEvent } from 'react';

import { Interrupted } from '../../../core/http/failures';
import { isToday } from '../../../core/time/dates';
import { onMinute } from '../../../core/time/useNow';
import { useIsFront } from './useIsFront';

/**
 * Loads again what was loaded on another day, or whose last reload has failed: when the broker comes to it, when he
 * returns to the app, and each minute while he looks at it. `loadedAt` is 0 as long as there is nothing to show.
 */
export function useKeptUpToDate(loadedAt: number, error: unknown, load: () => void) {
  const isFront = useIsFront();
  const look = useEffectEvent(() => {
    // After a face check that he hasn't passed, a request would only open it again, and he could never get away from it.
    if (!loadedAt || error instanceof Interrupted) return;
    if (error || !isToday(loadedAt)) load();
  });
  useEffect(() => {
    if (!isFront) return;
    look();
    return onMinute(() => look());
  }, [isFront]);
}
