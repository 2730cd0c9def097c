import type { ReactNode } from 'react';

/** Phones keep the measures of a screen that lies behind another. */
/** A phone's list misses nothing while it lies behind. */
export const noticePlace = (_list: unknown) => {};

export const RestBehind = ({ children }: { children: ReactNode }) => children;
