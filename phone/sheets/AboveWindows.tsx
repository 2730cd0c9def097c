import type { ReactNode } from 'react';

/** Phones draw nothing above an open window but another window, which would take all touches. */
export const AboveWindows = ({ children }: { children: ReactNode }) => children;
