import type { ReactNode } from 'react';

/** Only browsers need it: a phone's list goes on noticing its place behind another screen. */
export const noticePlace = (_list: unknown) => {};

/** Phones keep the measures of a screen that lies behind another. */
export const RestBehind = ({ children }: { children: ReactNode }) => children;
