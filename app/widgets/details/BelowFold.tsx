import { type ReactNode, useDeferredValue } from 'react';

/** Sections that nobody sees before he scrolls. They are drawn once the head of the page stands. */
export const BelowFold = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
