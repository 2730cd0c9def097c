import { type ReactNode, useDeferredValue } from 'react';

/** The tab answers the tap first; what it shows is then built bit by bit. */
export const Soon = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
