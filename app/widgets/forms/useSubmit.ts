import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { failureText, mayBeStored, Missing, Refused } from '../../core/http/failures';
import { thenTell } from '../../core/http/thenTell';
import { backAt, isInFront } from '../../core/navigation/frontScreen';
import { closeRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { confirm } from '../dialogs/confirm';
import { useBusy, type WhileBusy } from '../dialogs/useBusy';
import { filesSent, isSendingFiles, uploadFault } from '../uploads/formUploads';
import { type Check, type Fault, findFault } from './checks';
import { mayBeSaved, noteSent } from './drafts/unanswered';
import type { Draft } from './drafts/useDraft';
import type { FormRow } from './FormRow';
import { allowLeaving, askBeforeLeaving } from './leaving/leaving';
import { useLateAnswers } from './useLateAnswers';

type Options<Form, Answer> = {
  form: Form;
  checks?: readonly Check<Form>[];
  /** The rows of the page that the broker sees. Checks of hidden rows are skipped. */
  rows?: readonly FormRow<Form>[];
  /**
   * Asks the broker further questions once all checks have passed. Returns the form to
   * send, or undefined to send nothing. Requests that are needed for a question run in
   * `whileBusy`, which covers the form: what is typed meanwhile wouldn't be sent.
   */
  ask?: (form: Form, whileBusy: WhileBusy) => Promise<Form | undefined>;
  /**
   * Loads the record again right before the save, and puts the broker's changes into it (with `renew`
   * of `useKeptForm`), so that changes by others aren't overwritten. Returns the form to send.
   */
  renew?: ((form: Form, signal: AbortSignal) => Promise<Form>) | null;
  /**
   * Sends the form. If it throws, the broker reads why and the form stays as it is. Pass
   * `signal` to the requests: after the broker has stopped waiting, no further one is sent.
   */
  send: (form: Form, signal: AbortSignal) => Promise<Answer>;
  /** Removed once the form is saved. */
  draft?: Draft;
  /** True if sending it twice does no harm, as with a sign-in. Then nothing asks before a second try. */
  canRepeat?: boolean;
  doneText?: string | ((answer: Answer) => string);
  /** Has other screens reload the record, whatever the result: it may have been saved even without an answer. */
  tellOthers?: () => void;
  /**
   * Called once it is saved, even if the broker has left the form. The form can't be
   * sent again until this has finished.
   */
  onDone?: (answer: Answer) => void | Promise<void>;
  /**
   * Closes the form once it is saved. A function is called after that to open the
   * next screen, unless the broker has left the form.
   */
  closes?: boolean | ((answer: Answer) => void);
  tell?: (text: string) => void;
  /**
   * Returns the text for a failure, or asks about it on the form's screen. `isRepeated`: an
   * earlier try got no answer, so it may have been saved, and this one refused because of that.
   */
  explain?: (error: unknown, screen: string, isRepeated: boolean) => string;
};

const anyway = {
  title: '上次提交没有收到回复，内容可能已经保存。请先核对，以免重复。',
  okText: '仍要提交',
  cancelText: '先去核对',
};

/**
 * Saves a form: waits for its uploads, runs the checks, sends one request at a
 * time and shows the result. `onCancel` stops the waiting.
 */
export function useSubmit<Form, Answer = unknown>(options: Options<Form, Answer>) {
  const { key } = useRoute();
  const { isBusy, whileBusy, onCancel } = useBusy();
  const [busyText, setBusyText] = useState<string>();
  const [isClosing, setIsClosing] = useState(false);
  const [fault, setFault] = useState<Fault>();
  const running = useRef<Promise<void>>(undefined);
  const followSave = useLateAnswers(running);
  const isRepeated = useRef(false);
  // Read after the uploads, so that files that have arrived meanwhile are sent, too.
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });

  async function save(): Promise<void> {
    if (isSendingFiles(key)) {
      setBusyText('正在上传...');
      await whileBusy(() => filesSent(key)).finally(() => setBusyText(undefined));
      // A notification may have led the broker to another screen. The toasts and
      // questions below are about this form.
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
    if (isRepeated.current) {
      if (!(await confirm(anyway))) return;
      // The answer has come while he was asked, and may have emptied the form.
      if (!mayBeSaved(key)) return save();
    }
    const asked = ask ? await ask(form, whileAsking) : form;
    if (!asked) return;
    const newest = renew && whileBusy((signal) => renew(asked, signal));
    const complete = newest ? await newest.catch(tellRefused) : asked;
    if (renew && !isRight(complete)) return;

    noteSent(key, !canRepeat);
    const hearLater = followSave(canRepeat);
    let answer: Answer;
    let sending: Promise<Answer> | undefined;
    try {
      answer = await thenTell(
        whileBusy((signal) => (sending = send(complete, signal))),
        tellOthers,
      );
    } catch (error) {
      noteSent(key, mayBeStored(error) && !canRepeat);
      hearLater(error, sending);
      throw error;
    }
    noteSent(key, false);
    allowLeaving(key);
    draft?.remove();
    if (doneText) tell(typeof doneText === 'function' ? doneText(answer) : doneText);
    await onDone?.(answer);
    // The form stays open. What is typed from now on is new, and leaving asks about it.
    if (!closes) return askBeforeLeaving(key);
    // While the form is closing, a second tap would save a second record.
    setIsClosing(true);
    const isHere = isInFront(key);
    closeRoute(key);
    if (typeof closes === 'function' && isHere) closes(answer);
  }

  /**
   * If the record was refused or is gone, somebody else was quicker, with a
   * cancellation, say: other screens reload.
   */
  function tellRefused(error: unknown): never {
    if (error instanceof Refused || error instanceof Missing) latest.current.tellOthers?.();
    throw error;
  }

  const whileAsking: WhileBusy = async (work) => {
    const known = await whileBusy(work);
    await backAt(key);
    return known;
  };

  const tell = (text: string) => (latest.current.tell ?? globalToast.show)(text);

  async function trySaving() {
    try {
      await save();
    } catch (error) {
      const text = latest.current.explain?.(error, key, isRepeated.current) ?? failureText(error);
      if (text) tell(text + (mayBeSaved(key) ? '（内容可能已经保存）' : ''));
    }
  }

  async function submit() {
    if (running.current || isClosing) return;
    running.current = trySaving();
    await running.current;
    running.current = undefined;
  }

  return { submit, isBusy: isBusy || isClosing, busyText, onCancel, fault };
}
