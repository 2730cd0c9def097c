import { NavigationRouteContext } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState } from 'react';

import { failureText, mayBeStored, Missing, Refused } from '../../../core/http/failures';
import { patientSignal } from '../../../core/http/sending';
import { thenTell } from '../../../core/http/thenTell';
import { backAt, isInFront, isStillOpen, pickersClosed } from '../../../core/navigation/frontScreen';
import { closeRoute } from '../../../core/navigation/navigation';
import { globalToast } from '../../../core/toast';
import { confirm, notify } from '../../dialogs/confirm';
import type { WhileBusy } from '../../dialogs/useBusy';
import { allWindowsClosed } from '../../dialogs/windows/openWindows';
import { type Check, type Fault, findFault } from '../checks';
import type { FormRow } from '../FormRow';
import { differences } from '../record/edits';
import type { FormState } from '../useForm';
import { clashText } from './clashText';
import { useCover } from './useCover';

type Sending<Form, Asked> = {
  /** The record as it is right now. */
  stored: Form;
  asked: Asked;
  signal: AbortSignal;
};

type Options<Form, Answer, Asked> = {
  /** Turns the form into what is checked and sent. */
  complete?: (form: Form) => Form;
  checks?: readonly Check<Form>[];
  /**
   * All rows of the form. Checks of hidden rows are skipped; and if a colleague has changed the same as the broker,
   * they tell what it has become.
   */
  rows?: readonly FormRow<Form>[];
  /**
   * Asks the broker further questions once all checks have passed. Returns what `send` has to know of the answers, or
   * undefined to send nothing. Requests that are needed for a question run in `whileBusy`, which covers the form.
   */
  ask?: (form: Form, whileBusy: WhileBusy) => Promise<Asked | undefined>;
  /** Sends the form. If it throws, the broker reads why and the form stays as it is. */
  send: (form: Form, more: Sending<Form, Asked>) => Promise<Answer>;
  /**
   * Whether a second save adds something to the first one. Then it asks before it goes out again. By default it does
   * for new records only.
   */
  again?: 'asks' | 'repeats';
  /** By this save the broker agrees to the record. So he has to see whatever has changed in it. */
  agrees?: boolean;
  doneText?: string | ((answer: Answer | undefined) => string);
  /** Has other screens reload the record, whatever the result: it may have been saved even without an answer. */
  tellOthers?: () => void;
  /**
   * Called once it is saved, however late, and even if the broker has left the form. There is no answer if it got lost
   * and the record turns out to have all of the form.
   */
  onDone?: (answer: Answer | undefined, form: Form) => void | Promise<void>;
  /**
   * Closes the form once it is saved, unless the broker has typed something since. A function is called after that to
   * open the next screen, if he still is where the form was.
   */
  closes?: boolean | ((answer: Answer | undefined) => void);
  /** The route key of the first step, if the form has several screens. They close together. */
  firstStep?: string;
  /** Empties the form once it is saved, for the next one. */
  empties?: boolean;
  tell?: (text: string) => void;
  /** Returns the text for a failure. `isRepeated`: an earlier save may have been stored. Empty if it was told already. */
  explain?: (error: unknown, isRepeated: boolean) => string;
  /** Refusals after which there is nothing left to save. They close the form if the broker is waiting for them. */
  ends?: (error: unknown) => boolean;
  /** Failures that the broker has to confirm, so that he reads them. */
  mustRead?: (error: unknown) => boolean;
};

const questions = {
  perhaps: {
    title: '上次提交没有收到回复，内容可能已经保存。请先核对，以免重复。',
    okText: '仍要提交',
    cancelText: '先去核对',
  },
  surely: {
    title: '刚才的内容已经保存。再次提交会新增一条，是否继续？',
    okText: '仍要提交',
    cancelText: '取消',
  },
};

/**
 * Saves a form: waits for its uploads, runs the checks, takes over what others have changed meanwhile, and sends it. One
 * save runs at a time and is heard to its end, also after the broker has stopped waiting or left the form.
 */
export function useSave<Form extends object, Answer = unknown, Asked = true>(
  { own }: FormState<Form>,
  options: Options<Form, Answer, Asked>,
) {
  const { record, files, saving, draft } = own;
  // Not always that of the form: each of its steps may be a screen of its own.
  const screen = use(NavigationRouteContext)?.key ?? '';
  const { whileCovered, cover, uncover, ...page } = useCover();
  const [fault, setFault] = useState<Fault>();
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  /** Whether the broker has stopped waiting for the answer to a save. */
  const isWaitedFor = useRef(true);

  const tell = (text: string) => (latest.current.tell ?? globalToast.show)(text);
  const whileAsking: WhileBusy = async (work) => {
    const known = await whileCovered(work);
    // A notification may have led him to another screen. The questions are about this form.
    await backAt(screen);
    return known;
  };

  const completed = () => {
    const { form } = record.now();
    return latest.current.complete?.(form) ?? form;
  };

  function isRight() {
    const found = findFault(latest.current.checks ?? [], completed(), latest.current.rows);
    setFault(found);
    if (found) tell(found.text);
    return !found;
  }

  /** Takes over what others have changed. Returns false if the broker has to look at it before anything is sent. */
  async function isUpToDate() {
    const { agrees, rows = [] } = latest.current;
    const load = own.load();
    const before = record.now().record;
    if (load) {
      const loading = whileCovered((signal) => load(signal, before, !!saving.earlier));
      record.renew(await loading.catch(tellRefused), saving.lost);
    }
    const { form, record: stored } = record.now();
    const clashes = agrees ? differences(before, stored) : record.takeClashes();
    const text = clashText(rows as never, clashes as string[], { form, record: stored });
    if (!text) return true;
    const notice = agrees
      ? { title: '内容刚被更新，请重新确认', content: text }
      : { title: '您修改的内容刚被他人更新', content: `${text}\n表单保留了您的修改，请确认后再次保存。` };
    // Not awaited: a quick broker saves while the notice is still closing.
    void backAt(screen).then(() => notify(notice));
    return false;
  }
  /** If the record was refused or is gone, somebody else was quicker, with a cancellation, say: other screens reload. */
  function tellRefused(error: unknown): never {
    if (error instanceof Refused || error instanceof Missing) latest.current.tellOthers?.();
    throw error;
  }

  const isAdding = () => (latest.current.again ?? (own.load() ? 'repeats' : 'asks')) === 'asks';
  const mayAdd = async () => !isAdding() || !saving.earlier || confirm(questions[saving.earlier]);

  async function save(): Promise<void> {
    if (files.isSending()) {
      await whileCovered(files.sent, '正在上传...');
      await backAt(screen);
    }
    const missing = files.fault();
    if (missing) return tell(missing);
    if (!isRight() || !(await mayAdd())) return;
    const { ask } = latest.current;
    const asked = ask ? await ask(completed(), whileAsking) : (true as Asked);
    if (asked === undefined || !(await isUpToDate()) || !isRight()) return;

    const { form, record: stored } = record.now();
    // A save without an answer has arrived.
    const hasArrived = !!own.load() && !!saving.earlier && !record.isOther(stored);
    const answer = hasArrived ? undefined : await send(form, { stored, asked, signal: patientSignal() });
    await finish(answer, form);
  }

  /** Covers the form until the answer comes. */
  function waitForAnswer() {
    isWaitedFor.current = true;
    cover(() => {
      isWaitedFor.current = false;
      globalToast.show('仍在提交，有结果会告诉您');
    });
  }

  async function send(form: Form, more: Sending<Form, Asked>) {
    waitForAnswer();
    saving.sent = form;
    // If the app is closed now, the broker has to know that it was sent.
    own.keep();
    try {
      return await thenTell(latest.current.send(completed(), more), latest.current.tellOthers ?? (() => {}));
    } catch (error) {
      if (mayBeStored(error)) Object.assign(saving, { earlier: 'perhaps', lost: form });
      saving.sent = undefined;
      own.keep(isStillOpen(screen) ? undefined : form);
      throw error;
    } finally {
      saving.sent = undefined;
      uncover();
    }
  }

  async function finish(answer: Answer | undefined, form: Form) {
    const { doneText, onDone, closes, empties } = latest.current;
    record.saved(form);
    const isMore = () => isStillOpen(screen) && record.isOther(form);
    saving.earlier = isMore() && isAdding() ? 'surely' : undefined;
    if (isMore()) own.keep();
    else draft.remove();
    if (doneText) tell(typeof doneText === 'function' ? doneText(answer) : doneText);
    await onDone?.(answer, form);
    if (empties && !isMore()) record.reset();
    if (!closes) return;
    await pickersClosed(screen);
    if (isMore()) return;
    const isHere = isInFront(screen);
    close();
    if (typeof closes === 'function' && isHere) closes(answer);
  }

  function close() {
    own.end();
    closeRoute(screen, latest.current.firstStep);
  }

  async function tellFailure(error: unknown) {
    if (saving.isOvertaken) return;
    const { explain, ends, mustRead } = latest.current;
    const reason = explain?.(error, !!saving.earlier) ?? failureText(error);
    if (!reason) return;
    const isDoubtful = mayBeStored(error) && (!!own.load() || isAdding());
    const text = reason + (isDoubtful ? '（内容可能已经保存）' : '');
    const isLate = !isWaitedFor.current;
    if (!isLate && !mustRead?.(error)) {
      tell(text);
      if (ends?.(error)) close();
      return;
    }
    // By now he may be anywhere. So he has to confirm that he has read the reason.
    await allWindowsClosed();
    const ending = isDoubtful ? '刚才的提交没有收到回复，请核对。' : '刚才的提交没有保存成功。';
    await notify({ title: text, content: isLate ? ending : undefined });
  }

  async function submit(): Promise<void> {
    if (page.isBusy || saving.isOver) return;
    if (!saving.running) {
      isWaitedFor.current = true;
      saving.running = save()
        .catch((error) => void tellFailure(error))
        .finally(() => (saving.running = undefined));
      return saving.running;
    }
    if (!saving.sent) return;
    // One save after the other, or the first could arrive last.
    saving.isOvertaken = record.isOther(saving.sent);
    waitForAnswer();
    await saving.running;
    if (!saving.isOvertaken) return;
    saving.isOvertaken = false;
    return submit();
  }

  return { submit, ...page, fault, own };
}
