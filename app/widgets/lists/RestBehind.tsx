import type { ReactNode } from 'react';

/** A phone's list misses nothing while it lies behind. */
export const noticePlace = (_list: unknown) => {};

/** Phones keep the measures of a screen that lies behind another. */
export const RestBehind = ({ children }: { children: ReactNode }) => children;
