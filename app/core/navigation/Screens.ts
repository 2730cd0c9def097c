import type { ComponentType } from 'react';

/** The screens of one folder. Each is loaded when it is first opened. */
export type Screens<Routes> = {
  load: Record<keyof Routes, LoadScreen>;
  /** Can be left by a swipe from the edge. The others hold what a stray swipe would lose. */
  swipeBack: readonly (keyof Routes)[];
};

export type LoadScreen = () => ComponentType<any>;
