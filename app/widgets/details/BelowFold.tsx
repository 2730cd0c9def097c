import { type ReactNode, useEffect, useState } from 'react';

/** Sections that nobody sees before he scrolls. They are drawn once the head of the page stands. */
export function BelowFold({ children }: { children: ReactNode }) {
  const [isHeadThere, setIsHeadThere] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsHeadThere(true));
    return () => clearTimeout(timer);
  }, []);
  return isHeadThere && children;
}
