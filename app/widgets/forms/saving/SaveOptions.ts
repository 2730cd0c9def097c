import type { WhileBusy } from '../../dialogs/useBusy';
import type { Check } from '../checks';
import type { FormRow } from '../FormRow';
import type { Part } from './clashText';

export type Sending<Form, Asked> = {
  /** The record as it is right now. */
  stored: Form;
  asked: Asked;
  signal: AbortSignal;
};

export type SaveOptions<Form, Answer, Asked> = {
  /** Turns the form into what is checked and sent. The broker sees it like that, too. */
  complete?: (form: Form) => Form;
  checks?: readonly Check<Form>[];
  /**
   * All rows of the form. Checks of hidden rows are skipped; and if a colleague has changed the same as the broker,
   * they tell what it has become.
   */
  rows?: readonly FormRow<Form>[];
  /** What he can change elsewhere than in a row, for the same notices. */
  otherParts?: readonly Part<Form>[];
  /**
   * Asks the broker further questions once all checks have passed. Returns what `send` has to know of the answers, or
   * undefined to send nothing. Requests that are needed for a question run in `whileBusy`, which covers the form.
   */
  ask?: (form: Form, whileBusy: WhileBusy) => Promise<Asked | undefined>;
  /** Sends the form. If it throws, the broker reads why and the form stays as it is. */
  send: (form: Form, more: Sending<Form, Asked>) => Promise<Answer>;
  /**
   * Whether a second save adds something to the first one. Then it `asks` before it goes out again. By default it does
   * for new records only. `never`: the office accepts only one, and doesn't take a correction either.
   */
  again?: 'asks' | 'repeats' | 'never';
  /** Nothing of the broker's is stored, so that it doesn't matter whether a save without an answer has arrived. */
  storesNothing?: boolean;
  /** The button, if the form has several that do different things: one save can't take the place of another. */
  by?: string;
  /**
   * Looks for what a save without an answer has made, since the office accepts it only once. Returns what it would have
   * answered, or undefined if nothing is there. If the office's answer is empty, this tells which record it has made.
   */
  findSaved?: (sent: Form, signal: AbortSignal) => Promise<Answer | undefined>;
  /**
   * Has the next saves change the new record that this form has made, since the broker has gone on typing. Returns that
   * record as the office has it, if it was loaded for that. From then on the form needs its `load`: somebody else may
   * have changed that record. Without `thenChanges` he reads that only the first version is stored.
   */
  thenChanges?: (answer: NonNullable<Answer>, signal: AbortSignal) => Form | void | Promise<Form | void>;
  /** What the form is called, if it has no page of its own that tells. */
  title?: string;
  /** What the form is about, such as the customer's name, for what is told about it elsewhere. */
  about?: (form: Form) => string | null | undefined;
  /** By this save the broker agrees to the record. So he has to see whatever has changed in it. */
  agrees?: boolean;
  doneText?: string | ((answer: Answer | undefined) => string);
  /** Has other screens reload the record, whatever the result: it may have been saved even without an answer. */
  tellOthers?: () => void;
  /**
   * Called once it is saved, however late, and even if the broker has left the form. There is no answer if it got lost
   * and the record turns out to have all of the form. The form closes without waiting for what this still loads.
   */
  onDone?: (answer: Answer | undefined, form: Form) => void;
  /**
   * Closes the form once it is saved, unless the broker has typed something since. A function is called after that to
   * open the next screen, if he still is where the form was.
   */
  closes?: boolean | ((answer: Answer | undefined) => void);
  /**
   * Empties the form once it is saved, for the next one. Names the box in which one entry follows the other: by emptying
   * that himself the broker begins the next one, too.
   */
  empties?: keyof Form;
  tell?: (text: string) => void;
  /** Returns the text for a failure. `isRepeated`: an earlier save may have been stored. Empty if it was told already. */
  explain?: (error: unknown, isRepeated: boolean) => string;
  /** Refusals after which there is nothing left to save. They close the form if the broker is waiting for them. */
  ends?: (error: unknown) => boolean;
  /** Failures that the broker has to confirm, so that he reads them. */
  mustRead?: (error: unknown) => boolean;
};
