import { useRef, useState } from 'react';

import { Unanswered } from '../../core/http/failures';

export type WhileBusy = ReturnType<typeof useBusy>['whileBusy'];

/**
 * Runs work while a `LoadingOverlay` covers the screen. Pass `isBusy` and
 * `onCancel` to the overlay, so that the broker can stop waiting.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  const running = useRef<AbortController>(undefined);

  /**
   * Returns what `work` returns. After the broker has stopped waiting, a save that
   * has been sent goes on, but requests that take the signal are no longer sent.
   */
  async function whileBusy<Result>(work: (signal: AbortSignal) => Promise<Result>) {
    const { signal } = (running.current = new AbortController());
    const working = work(signal);
    const cancelled = new Promise<never>((_, reject) =>
      signal.addEventListener('abort', () =>
        reject(Unanswered.whileGoingOn((signal.reason as Unanswered).message, working)),
      ),
    );
    setIsBusy(true);
    try {
      return await Promise.race([working, cancelled]);
    } finally {
      setIsBusy(false);
    }
  }

  const onCancel = () => running.current?.abort(new Unanswered('已停止等待'));

  return { isBusy, whileBusy, onCancel };
}
