import { useRef, useState } from 'react';

/** Answers that come sooner feel prompt: a spinner would only flicker. */
const PROMPT = 300;

/** For a press that may wait for the server: whether it takes so long that the broker should see it. */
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
