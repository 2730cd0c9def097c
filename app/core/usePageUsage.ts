import { useEffect, useRef } from 'react';

import { sendBuryingDetailPoint, sendBuryingPoint } from './usage';
import type { EventOf, FunctionOf, Product } from './usagePoints';

/** Records that the broker has opened a page. What this answers records how it ended. Without an event nothing is. */
export function usePageUsage<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event?: EventOf<P, F>,
) {
  const point = useRef<Promise<string | undefined>>(undefined);
  useEffect(() => {
    if (!event) return;
    point.current = sendBuryingPoint(productModule, functionalModule, event);
    void point.current.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  }, [productModule, functionalModule, event]);

  return (result: Record<string, unknown>) =>
    void point.current?.then((id) => sendBuryingDetailPoint(id, result, true));
}
