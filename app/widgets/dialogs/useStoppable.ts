import { useRef, useState } from 'react';

import { Interrupted } from '../../core/http/failures';

type Work<Result> = (signal: AbortSignal) => Promise<Result>;

/** Waits for the work, but no longer than until the signal stops it. */
export function untilStopped<Result>(work: Work<Result>, signal: AbortSignal) {
  const stopped = new Promise<never>((_, stop) =>
    signal.addEventListener('abort', () => stop(signal.reason)),
  );
  return Promise.race([work(signal), stopped]);
}

/** Runs work that the broker can `stop`. Then it ends silently. */
export function useStoppable() {
  const [isRunning, setIsRunning] = useState(false);
  const running = useRef<AbortController>(undefined);

  async function run<Result>(work: Work<Result>) {
    const { signal } = (running.current = new AbortController());
    setIsRunning(true);
    try {
      return await untilStopped(work, signal);
    } finally {
      setIsRunning(false);
    }
  }

  return { isRunning, run, stop: () => running.current?.abort(new Interrupted()) };
}
