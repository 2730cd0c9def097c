import { useEffect, useEffectEvent } from 'react';

import { Interrupted } from '../../../core/http/failures';
import { isToday } from '../../../core/time/dates';
import { onOwnMinute } from '../../../core/time/useNow';
import { useIsFront } from './useIsFront';

const HOUR = 3_600_000;

/**
 * Loads again what is older than an hour when the broker comes to it or returns to the app: nothing changes under his
 * eyes while he reads. What was loaded on another day, or whose last reload has failed, also loads each minute while he
 * looks at it. `loadedAt` is 0 as long as there is nothing to show. `load` keeps what shows until the newer has come.
 */
export function useKeptUpToDate(loadedAt: number, error: unknown, load: () => void) {
  const isFront = useIsFront();
  const look = useEffectEvent((hasReturned: boolean) => {
    // After a face check that he hasn't passed, a request would only open it again, and he could never get away from it.
    if (!loadedAt || error instanceof Interrupted) return;
    const isOld = hasReturned && Date.now() - loadedAt > HOUR;
    if (error || isOld || !isToday(loadedAt)) load();
  });
  useEffect(() => {
    if (!isFront) return;
    look(true);
    return onOwnMinute((hasReturned) => look(hasReturned));
  }, [isFront]);
}
