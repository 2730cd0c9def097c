import { useRef, useState } from 'react';

/** In ms. If the answer comes sooner, a spinner would only flicker. */
const PROMPT = 300;

/**
 * For a button whose press waits for the server. `isSlow` is true when the wait is
 * long enough to show a spinner.
 */
export function useSlowPress<Event extends unknown[]>(onPress: (...event: Event) => unknown) {
  const isRunning = useRef(false);
  const [isSlow, setIsSlow] = useState(false);

  async function press(...event: Event) {
    if (isRunning.current) return;
    isRunning.current = true;
    const timer = setTimeout(() => setIsSlow(true), PROMPT);
    try {
      await onPress(...event);
    } finally {
      isRunning.current = false;
      clearTimeout(timer);
      setIsSlow(false);
    }
  }

  return { isSlow, press };
}
