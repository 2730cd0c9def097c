import { useEffect, useRef, useState } from 'react';

import { toastFailure } from './toast';

/**
 * For a tap that needs an answer of the server first. The answer counts only as long as the broker is still there and
 * `subject`, which the tap was about, is still the same. A failure is told and leaves everything as it was.
 * `useWork` does where nothing shows the waiting.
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
