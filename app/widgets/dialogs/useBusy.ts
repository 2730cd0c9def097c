import { useRef, useState } from 'react';

import { Unanswered } from '../../core/http/failures';

export type WhileBusy = ReturnType<typeof useBusy>['whileBusy'];

/**
 * Runs work that the broker waits for under a `LoadingOverlay`. Given to the overlay, `onCancel` lets him stop waiting.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  const running = useRef<AbortController>(undefined);

  /**
   * Answers what the work answers. When the broker waits no longer, a save that has gone out goes on, and requests that
   * take the signal don't go out any more.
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
