import type { ReactNode } from 'react';

/** Only needed in browsers: on phones a list notices its position even behind another screen. */
export const noticePlace = (_list: unknown) => {};

/** Only needed in browsers: phones keep the sizes of a screen behind another. */
export const RestBehind = ({ children }: { children: ReactNode }) => children;
