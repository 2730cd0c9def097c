import type { Acts, Answers } from './answers.ts';
import type { Office } from './office.ts';

/** What one area of work brings to the office. */
export type Area<Open = () => object> = {
  /**
   * Lays out the area's books, which everybody reads as `office.<area>`. It gets the office as far as it is open, and
   * names the areas that it needs: `({ account }: Pick<Office, 'account'>) => ...`.
   */
  open?: Open;
  /** What the app hears when it asks. */
  answers?: Answers;
  /** What others may do, for POST /practice/act. */
  acts?: Acts;
  /** What testers may read: GET /practice/sms and so on. */
  sights?: Record<string, (office: Office) => unknown>;
};
