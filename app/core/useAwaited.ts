import { useEffect, useRef, useState } from 'react';

import { toastFailure } from './toast';

/**
 * For a tap that needs the server's answer before it can go on, on a screen that shows
 * the waiting; elsewhere take `useWork`. The answer is dropped if the screen closes or
 * `subject`, what the tap was about, changes meanwhile. A failure only shows a toast.
 */
export function useAwaited(subject: unknown) {
  const [awaited, setAwaited] = useState<{ subject: unknown }>();
  const latest = useRef<object>(undefined);
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [subject],
  );

  async function wait<Answer>(load: () => Promise<Answer>, go: (answer: Answer) => void) {
    const own = { subject };
    latest.current = own;
    setAwaited(own);
    try {
      const answer = await load();
      if (latest.current === own) go(answer);
    } catch (error) {
      if (latest.current === own) toastFailure(error);
    }
    setAwaited((now) => (now === own ? undefined : now));
  }

  return { wait, isWaiting: !!awaited && awaited.subject === subject };
}
