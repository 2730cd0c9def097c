import { useRef, useState } from 'react';

import { Interrupted } from '../../core/http/failures';

export type WhileBusy = ReturnType<typeof useBusy>['whileBusy'];

/**
 * Runs work that changes nothing, such as looking something up, while a `LoadingOverlay` covers the screen. Pass
 * `isBusy` and `onCancel` to it: if the broker stops waiting, the work ends silently.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  const running = useRef<AbortController>(undefined);

  async function whileBusy<Result>(work: (signal: AbortSignal) => Promise<Result>) {
    const { signal } = (running.current = new AbortController());
    const stopped = new Promise<never>((_, stop) =>
      signal.addEventListener('abort', () => stop(signal.reason)),
    );
    setIsBusy(true);
    try {
      return await Promise.race([work(signal), stopped]);
    } finally {
      setIsBusy(false);
    }
  }

  const onCancel = () => running.current?.abort(new Interrupted());

  return { isBusy, whileBusy, onCancel };
}
