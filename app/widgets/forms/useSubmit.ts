import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { failureText, Missing, Refused, Unanswered } from '../../core/http/failures';
import { thenTell } from '../../core/http/thenTell';
import { backAt, isInFront } from '../../core/navigation/frontScreen';
import { closeRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { confirm } from '../dialogs/confirm';
import { useBusy, type WhileBusy } from '../dialogs/useBusy';
import { filesSent, isSendingFiles, uploadFault } from '../uploads/formUploads';
import { type Check, type Fault, findFault } from './checks';
import { mayBeSaved, noteSent } from './drafts/unanswered';
import type { Draft, FollowedDraft } from './drafts/useDraft';
import type { FormRow } from './FormRow';
import { holdBack, letGo } from './leaving/leaving';

type Options<Form, Answer> = {
  form: Form;
  checks?: readonly Check<Form>[];
  /** What the broker has before him. No check speaks of a row that isn't shown. */
  rows?: readonly FormRow<Form>[];
  /**
   * Asks what is still open once all checks have passed. Answers the form to send, or nothing to leave it unsent.
   * `whileBusy` covers the form for what has to be asked of the server first: what is typed meanwhile wouldn't be sent.
   */
  ask?: (form: Form, whileBusy: WhileBusy) => Promise<Form | undefined>;
  /**
   * Loads the record again, right before it is saved, and lays over it what the broker has entered (`renew` of
   * `useKeptForm`), so that nothing goes that others have changed meanwhile. Answers the form to send.
   */
  renew?: ((form: Form, signal: AbortSignal) => Promise<Form>) | null;
  /**
   * Whatever it throws is told to the broker, and everything typed stays. Requests that take the signal don't
   * go out any more once the broker waits no longer.
   */
  send: (form: Form, signal: AbortSignal) => Promise<Answer>;
  /** Goes once the form is saved. */
  draft?: Draft;
  /** Sending it twice does no harm, as with a sign-in. */
  canRepeat?: boolean;
  doneText?: string | ((answer: Answer) => string);
  /** Lets others load again what they show of it, whatever came of the save: it may be stored without an answer. */
  tellOthers?: () => void;
  /**
   * Runs once it is saved, also when the broker has left meanwhile. Nothing more is sent until it has finished, so that
   * it may wait and then open the next screen.
   */
  onDone?: (answer: Answer) => void | Promise<void>;
  /** Closes the form once it is saved. A function then opens what comes next, for a broker who is still there. */
  closes?: boolean | ((answer: Answer) => void);
  tell?: (text: string) => void;
  /**
   * Says what went wrong, or asks about it on the form's screen. `isRepeated`: an earlier try got no answer, and may be
   * what this one was refused for.
   */
  explain?: (error: unknown, screen: string, isRepeated: boolean) => string;
};

const anyway = {
  title: '上次提交没有收到回复，内容可能已经保存。请先核对，以免重复。',
  okText: '仍要提交',
  cancelText: '先去核对',
};

/**
 * Saves a form: waits for its uploads, checks it, sends one request at a time, and says how it went. `onCancel` ends
 * the waiting.
 */
export function useSubmit<Form, Answer = unknown>(options: Options<Form, Answer>) {
  const { key } = useRoute();
  const { isBusy, whileBusy, onCancel } = useBusy();
  const [busyText, setBusyText] = useState<string>();
  const [isClosing, setIsClosing] = useState(false);
  const [fault, setFault] = useState<Fault>();
  const isRunning = useRef(false);
  const tries = useRef(0);
  const isRepeated = useRef(false);
  // What arrives while the broker waits for his uploads is sent, too.
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });

  async function save() {
    if (isSendingFiles(key)) {
      setBusyText('正在上传...');
      await whileBusy(() => filesSent(key)).finally(() => setBusyText(undefined));
      // A notification may have led him away. What is said and asked now is about this form.
      await backAt(key);
    }
    const { form, checks = [], rows, ask, renew, send, canRepeat, doneText, closes } = latest.current;
    const { draft, tellOthers = () => {}, onDone } = latest.current;
    const uploads = uploadFault(key);
    if (uploads) return tell(uploads);
    const isRight = (complete: Form) => {
      const found = findFault(checks, complete, rows);
      setFault(found);
      if (found) tell(found.text);
      return !found;
    };
    if (!isRight(form)) return;
    isRepeated.current = mayBeSaved(key);
    if (isRepeated.current && !(await confirm(anyway))) return;
    const asked = ask ? await ask(form, whileAsking) : form;
    if (!asked) return;
    const newest = renew && whileBusy((signal) => renew(asked, signal));
    const complete = newest ? await newest.catch(tellRefused) : asked;
    if (renew && !isRight(complete)) return;

    noteSent(key, !canRepeat);
    const followed = draft?.follow();
    const own = ++tries.current;
    let answer: Answer;
    try {
      answer = await thenTell(
        whileBusy((signal) => send(complete, signal)),
        tellOthers,
      );
      noteSent(key, false);
      letGo(key);
      draft?.remove();
      if (doneText) tell(typeof doneText === 'function' ? doneText(answer) : doneText);
      await onDone?.(answer);
    } catch (error) {
      noteSent(key, error instanceof Unanswered && !canRepeat);
      if (error instanceof Unanswered) hearLater(error, own, followed);
      throw error;
    }
    // What is typed from now on is new.
    if (!closes) return holdBack(key);
    // Until it has gone a second tap would save a second record.
    setIsClosing(true);
    const isHere = isInFront(key);
    closeRoute(key);
    if (typeof closes === 'function' && isHere) closes(answer);
  }

  /** Somebody else was quicker, as with a viewing that is cancelled by now. */
  function tellRefused(error: unknown): never {
    if (error instanceof Refused || error instanceof Missing) latest.current.tellOthers?.();
    throw error;
  }

  /** What was saved late may still be sent twice, and so the form goes on asking. What was refused may not. */
  function hearLater({ late }: Unanswered, own: number, followed?: FollowedDraft) {
    void late?.then(followed?.saved, (reason) => {
      if (reason instanceof Unanswered) return;
      followed?.refused();
      if (own === tries.current) noteSent(key, false);
    });
  }

  const whileAsking: WhileBusy = async (work) => {
    const known = await whileBusy(work);
    await backAt(key);
    return known;
  };

  const tell = (text: string) => (latest.current.tell ?? globalToast.show)(text);

  async function submit() {
    if (isRunning.current || isClosing) return;
    isRunning.current = true;
    try {
      await save();
    } catch (error) {
      const text = latest.current.explain?.(error, key, isRepeated.current) ?? failureText(error);
      if (text) tell(text + (mayBeSaved(key) ? '（内容可能已经保存）' : ''));
    }
    isRunning.current = false;
  }

  return { submit, isBusy: isBusy || isClosing, busyText, onCancel, fault };
}
