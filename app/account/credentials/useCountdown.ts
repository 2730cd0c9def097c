import { useEffect, useEffectEvent, useState } from 'react';

type Options = { from: number; startsAtOnce?: boolean; onEnd?: () => void };

/** Counts seconds down to 0 and ends one second later. `left` is missing while it doesn't run. */
export function useCountdown({ from, startsAtOnce = false, onEnd = () => {} }: Options) {
  const [left, setLeft] = useState(startsAtOnce ? from : undefined);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (left === undefined) return;
    const timer = setTimeout(() => {
      setLeft(left ? left - 1 : undefined);
      if (!left) end();
    }, 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return { left, start: () => setLeft(from), stop: () => setLeft(undefined) };
}
