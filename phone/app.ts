import type { Path, Replies, Sending } from '../app/domain/replies/replies';

type Request = <P extends Path>(path: P, ...sending: Sending<P>) => Promise<Replies[P]>;

type App = {
  /** They ask the back office as the app does: a refusal may end the session or demand a face check. */
  get: Request;
  post: Request;
  /** Hands a number to the dialler. */
  dial: (number: string | null | undefined) => Promise<boolean>;
  /** Says what went wrong, unless the app is already dealing with it. */
  tellFailure: (error: unknown) => void;
  /** Hears the back key while the screen is in front. Answering true keeps it from the app. */
  useHardwareBack: (hear: () => boolean) => void;
  /** Runs one piece of work at a time for each thing that it is about, and tells what it fails with. */
  useWork: () => (work: () => Promise<unknown>, about: string) => Promise<void>;
};

/** What the app lends to the phone's side when it starts. */
export const app = {} as App;

export const borrowFromApp = (lent: App) => Object.assign(app, lent);
