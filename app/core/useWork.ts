import { useRef } from 'react';

import { toastFailure } from './toast';

/** Runs one piece of work at a time: a tap while it goes on does nothing. What it fails with is told to the broker. */
export function useWork() {
  const isRunning = useRef(false);
  return async (work: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await work().catch(toastFailure);
    isRunning.current = false;
  };
}
