import { useEffect, useEffectEvent, useState } from 'react';

type Options = { from: number; startsAtOnce?: boolean; onEnd?: () => void };

const endOf = (seconds: number) => (seconds > 0 ? Date.now() + seconds * 1000 : undefined);

/**
 * Counts seconds down to 0 and ends one second later. It goes by the clock, so it is
 * right even after the phone has slept. `left` is undefined while it doesn't run.
 */
export function useCountdown({ from, startsAtOnce = false, onEnd = () => {} }: Options) {
  const [end, setEnd] = useState(() => (startsAtOnce ? endOf(from) : undefined));
  const [left, setLeft] = useState(from);

  const finish = useEffectEvent(() => {
    setEnd(undefined);
    onEnd();
  });
  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => {
      const seconds = Math.ceil((end - Date.now()) / 1000);
      if (seconds >= 0) return setLeft(seconds);
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  function start() {
    setLeft(from);
    setEnd(endOf(from));
  }
  return { left: end === undefined ? undefined : left, start, stop: () => setEnd(undefined) };
}
