import { useRef, useState } from 'react';

import { Interrupted } from '../../core/http/failures';

/** Runs work that the broker can `stop`. Then it ends silently. */
export function useStoppable() {
  const [isRunning, setIsRunning] = useState(false);
  const running = useRef<AbortController>(undefined);

  async function run<Result>(work: (signal: AbortSignal) => Promise<Result>) {
    const { signal } = (running.current = new AbortController());
    const stopped = new Promise<never>((_, stop) =>
      signal.addEventListener('abort', () => stop(signal.reason)),
    );
    setIsRunning(true);
    try {
      return await Promise.race([work(signal), stopped]);
    } finally {
      setIsRunning(false);
    }
  }

  return { isRunning, run, stop: () => running.current?.abort(new Interrupted()) };
}
