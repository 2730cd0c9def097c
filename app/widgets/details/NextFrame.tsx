import { type ReactNode, useEffect, useState } from 'react';

/** Drawn right after what stands around it, which the broker then reads without having waited for this. */
export function NextFrame({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true));
    return () => clearTimeout(timer);
  }, []);
  return isDue && children;
}
