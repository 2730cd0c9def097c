import type { ComponentType } from 'react';

/** The screens of one folder. Each is loaded when it is first opened. */
export interface Screens<Routes> {
  load: Record<keyof Routes, LoadScreen>;
  /** Can be left by a swipe from the edge. The others hold what a stray swipe would lose. */
  swipeBack: readonly (keyof Routes)[];
  /**
   * Which of the parameters that always belong to a screen it can't do without. An old notice or a tester may leave them
   * out; then the app says so in place of the screen.
   */
  needs: {
    [Name in keyof Routes as undefined extends Routes[Name] ? never : Name]: Record<
      Required<Routes[Name]>,
      boolean
    >;
  };
}

/** The names of the parameters that always have to be given. */
type Required<Params> = Params extends object
  ? { [Name in keyof Params]-?: object extends Pick<Params, Name> ? never : Name }[keyof Params]
  : never;

export type LoadScreen = () => ComponentType<any>;

/** The routes of many folders together, each with its parameters. */
export type JoinedRoutes<Folders> = (
  Folders extends Screens<infer Routes> ? (routes: Routes) => void : never
) extends (routes: infer All) => void
  ? All
  : never;
