import { useEffect, useRef } from 'react';

import { sendBuryingDetailPoint, sendBuryingPoint } from './usage';

/** Records that the broker has opened a page. What this answers records how it ended. Without an event nothing is. */
export function usePageUsage(productModule: string, functionalModule: string, event?: string) {
  const point = useRef<Promise<string | undefined>>(undefined);
  useEffect(() => {
    if (!event) return;
    point.current = sendBuryingPoint(productModule, functionalModule, event);
    void point.current.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  }, [productModule, functionalModule, event]);

  return (result: Record<string, unknown>) =>
    void point.current?.then((id) => sendBuryingDetailPoint(id, result, true));
}
