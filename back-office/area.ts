import type { Acts, Answers } from './answers.ts';
import type { Office } from './office.ts';

/** One area of work, as `areas.ts` lists it. */
export type Area<Open = () => object> = {
  /**
   * Creates the area's records, which every answer finds under `office.<area>`. It can read the areas that
   * open before it, and says which ones it needs: `({ account }: Pick<Office, 'account'>) => ...`.
   */
  open?: Open;
  answers?: Answers;
  /** What testers can make others do: POST /practice/act. */
  acts?: Acts;
  /** What testers can read: GET /practice/sms, for one. */
  sights?: Record<string, (office: Office) => unknown>;
};
