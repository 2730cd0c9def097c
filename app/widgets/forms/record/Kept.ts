import type { Edits } from './edits';
import type { Unsaved } from './unsaved';

export type Unheard<Form> = Edits<Form> & { at?: number };

/** What a form stores on the phone. */
export type Kept<Form> = Unsaved<Form> & {
  /**
   * `sent` has "surely" made a record, or "perhaps": then no answer came, as with true in older drafts. Without it
   * nothing of all this is stored.
   */
  isSent?: 'surely' | 'perhaps' | true;
  /** The office's, if it has made a record. */
  answer?: unknown;
  /** What has been sent since to change that record, without an answer. */
  change?: Edits<Form>;
  /** What is sent, in words. */
  about?: string;
  /** A password or the like was left out. */
  isPartial?: boolean;
  /** What forms of this name have sent before without ever getting an answer, and when (`at`). */
  unheard?: readonly Unheard<Form>[];
};
