import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { failureText, Unanswered } from '../../core/http/failures';
import { thenTell } from '../../core/http/thenTell';
import { backAt, isInFront } from '../../core/navigation/frontScreen';
import { closeRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { confirm } from '../dialogs/confirm';
import { useBusy, type WhileBusy } from '../dialogs/useBusy';
import { filesSent, isSendingFiles, uploadFault } from '../uploads/formUploads';
import { type Check, type Fault, findFault } from './checks';
import { mayBeSaved, noteSent } from './drafts/unanswered';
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
   * Whatever it throws is told to the broker, and everything typed stays. Requests that take the signal end when the
   * broker ends the waiting.
   */
  send: (form: Form, signal: AbortSignal) => Promise<Answer>;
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
  /** Says what went wrong, or asks about it on the form's screen. */
  explain?: (error: unknown, screen: string) => string;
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
    const { form, checks = [], rows, ask, send, canRepeat, doneText, closes } = latest.current;
    const { tellOthers = () => {}, onDone } = latest.current;
    const uploads = uploadFault(key);
    if (uploads) return tell(uploads);
    const found = findFault(checks, form, rows);
    setFault(found);
    if (found) return tell(found.text);
    if (mayBeSaved(key) && !(await confirm(anyway))) return;
    const complete = ask ? await ask(form, whileAsking) : form;
    if (!complete) return;

    noteSent(key, !canRepeat);
    let answer: Answer;
    try {
      answer = await thenTell(
        whileBusy((signal) => send(complete, signal)),
        tellOthers,
      );
      noteSent(key, false);
      letGo(key);
      if (doneText) tell(typeof doneText === 'function' ? doneText(answer) : doneText);
      await onDone?.(answer);
    } catch (error) {
      noteSent(key, error instanceof Unanswered && !canRepeat);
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
      const text = latest.current.explain?.(error, key) ?? failureText(error);
      if (text) tell(text + (mayBeSaved(key) ? '（内容可能已经保存）' : ''));
    }
    isRunning.current = false;
  }

  return { submit, isBusy: isBusy || isClosing, busyText, onCancel, fault };
}
