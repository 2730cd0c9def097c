import type { ReactNode } from 'react';

/** Phones keep the measures of a screen that lies behind another. */
export const RestBehind = ({ children }: { children: ReactNode }) => children;
