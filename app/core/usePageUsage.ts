import { useEffect, useRef } from 'react';

import { beginUsage } from './usage';
import type { EventOf, FunctionOf, Product } from './usagePoints';

/**
 * Tracks that the broker has opened a page, if there is an `event` for it. The
 * returned function tracks how it ended.
 */
export function usePageUsage<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event?: EventOf<P, F>,
) {
  const end = useRef<ReturnType<typeof beginUsage>>(undefined);
  useEffect(() => {
    if (event) end.current = beginUsage(productModule, functionalModule, event);
  }, [productModule, functionalModule, event]);

  return (...result: Parameters<ReturnType<typeof beginUsage>>) => end.current?.(...result);
}
