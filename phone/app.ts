import type { ComponentType, ReactNode } from 'react';

import type { Path, Replies, Sending } from '../app/domain/replies/replies';

type Request = <P extends Path, Names extends PropertyKey>(
  path: P,
  ...sending: Sending<P, Names>
) => Promise<Replies[P]>;

type Draw = (element: ReactNode) => { redraw: (element: ReactNode) => void; remove: () => void };

type App = {
  /** Requests go through the app, so a refusal can end the session or demand a face check there. */
  get: Request;
  post: Request;
  /** Opens the dialler with this number. */
  dial: (number: string | null | undefined) => Promise<boolean>;
  /** Shows the broker what went wrong, unless the app is already handling the error. */
  tellFailure: (error: unknown) => void;
  /** When the hand did what is being handled. Only good to be compared with another one. */
  eventTime: () => number;
  /** Calls `hear` for the back key while the screen is in front. Returning true keeps it from the app. */
  useHardwareBack: (hear: () => boolean) => void;
  /**
   * Ignores new work about the same thing until the last is done, and shows the broker why it failed. A function that the
   * work returns is called if he is still on the screen.
   */
  useWork: () => (work: () => Promise<unknown>, about: string) => Promise<void>;
  /** Whether the broker is looking at the screen that the view belongs to. */
  useIsSeen: () => boolean;
  /** A transparent window above the whole app. `onBack` gets the back key. */
  AppWindow: ComponentType<{ visible: boolean; onBack?: () => void; slides?: boolean; children?: ReactNode }>;
  /** Dims what lies below a window, and keeps touches and keys off it. */
  Backdrop: ComponentType<{ onPress?: () => void; isDark?: boolean }>;
  /** Makes clock and battery white over something dark. */
  LightStatusBar: ComponentType;
  /** Draws an element above everything that is open. */
  drawAbove: Draw;
  /** The same for a window that belongs to no screen. */
  drawApart: Draw;
  /** Opens a picker of the phone when no window is in its way. */
  openPhonePicker: <Answer>(open: () => Promise<Answer>) => Promise<Answer>;
};

/** Functions of the app that the phone's side uses. The app sets them when it starts. */
export const app = {} as App;

export const borrowFromApp = (lent: Partial<App>) => Object.assign(app, lent);
