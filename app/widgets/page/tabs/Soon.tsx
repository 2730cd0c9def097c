import { type ReactNode, useDeferredValue } from 'react';

/** Draws its children a moment later, bit by bit, so that a tapped tab reacts at once. */
export const Soon = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
