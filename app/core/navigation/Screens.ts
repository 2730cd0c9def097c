import type { ComponentType } from 'react';

/** What the `routes.ts` of a folder declares. */
export interface Screens<Routes> {
  /** Called when the screen is first opened. */
  load: Record<keyof Routes, LoadScreen>;
  /** Screens that a swipe from the edge closes. In others a stray swipe would lose what was entered. */
  swipeBack: readonly (keyof Routes)[];
  /**
   * For each required parameter: can the screen do nothing without it? An old notification
   * or a tester may leave it out, and then an explanation shows in place of the screen.
   */
  needs: {
    [Name in keyof Routes as undefined extends Routes[Name] ? never : Name]: Record<
      Required<Routes[Name]>,
      boolean
    >;
  };
}

/** The names of the parameters that aren't optional. */
type Required<Params> = Params extends object
  ? { [Name in keyof Params]-?: object extends Pick<Params, Name> ? never : Name }[keyof Params]
  : never;

export type LoadScreen = () => ComponentType<any>;

/**
 * Merges the routes of all folders into one type. They are inferred from a function's
 * parameter, because there TypeScript intersects them; elsewhere it would make a union.
 */
export type JoinedRoutes<Folders> = (
  Folders extends Screens<infer Routes> ? (routes: Routes) => void : never
) extends (routes: infer All) => void
  ? All
  : never;
