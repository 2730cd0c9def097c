import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { mayBeStored, Refused } from '../../../core/http/failures';
import { patientSignal } from '../../../core/http/sending';
import { thenTell } from '../../../core/http/thenTell';
import { backAt, isInFront, isStillOpen, pickersClosed } from '../../../core/navigation/frontScreen';
import { closeRoute } from '../../../core/navigation/navigation';
import { pause } from '../../../core/time/timers';
import { globalToast } from '../../../core/toast';
import { cutTooLong } from '../../../core/typing/tooLong';
import { confirm, notify } from '../../dialogs/confirm';
import type { WhileBusy } from '../../dialogs/useBusy';
import { type Fault, findFault } from '../checks';
import type { FormState } from '../useForm';
import type { SaveOptions, Sending } from './SaveOptions';
import { noticeOf, takeNewest } from './takeNewest';
import { useCover } from './useCover';
import { useTelling } from './useTelling';

/** In ms. */
const A_MOMENT = 1000;

const questions = {
  perhaps: {
    title: '上次提交没有收到回复，内容可能已经保存。请先核对，以免重复。',
    okText: '仍要提交',
    cancelText: '先去核对',
  },
  surely: {
    title: '刚才的内容已经保存，是否再次提交？',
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
  options: SaveOptions<Form, Answer, Asked>,
) {
  const { record, files, saving, unheard } = own;
  const { whileCovered, cover, uncover, ...page } = useCover();
  const [fault, setFault] = useState<Fault>();
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  useEffect(
    () =>
      own.record.subscribe(() => {
        // Where one entry follows the other, he begins the next one by emptying the form himself.
        const isEmptied = !own.record.isOther(own.record.now().record);
        if (latest.current.empties && isEmptied && !own.saving.running) own.unheard.goOn();
      }),
    [own],
  );
  const { here, tell, waits, tellDone, tellFailure } = useTelling(own, latest);

  const whileAsking: WhileBusy = async (work) => {
    const known = await whileCovered(work);
    // A notification may have led him to another screen. The questions are about this form.
    await backAt(here());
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
  async function isSeen() {
    const { agrees, rows, tellOthers } = latest.current;
    const text = await takeNewest(own, { agrees, rows, tellOthers, whileCovered });
    // Not awaited: a quick broker saves while the notice is still closing.
    if (text) void backAt(here()).then(() => notify(noticeOf(text, agrees)));
    return !text;
  }

  const isAdding = () => (latest.current.again ?? (own.isKnown ? 'repeats' : 'asks')) === 'asks';
  /** This button has sent something without getting an answer. */
  const isInDoubt = () => saving.earlier === 'perhaps' && saving.lostBy === latest.current.by;

  const mayAdd = async () => !isAdding() || !saving.earlier || confirm(questions[saving.earlier]);

  /** Whether the last save has arrived after all, though the record itself doesn't tell, and nothing is left to send. */
  async function isFound() {
    const { findSaved, thenChanges, closes, empties } = latest.current;
    const { lost } = saving;
    const answer =
      findSaved && lost && isInDoubt() && (await whileCovered((signal) => findSaved(lost, signal)));
    if (!answer) return false;
    // A form that stays open with its record sends the rest with the next tap.
    const goesOn = !closes && !isAdding();
    if (goesOn || !record.isOther(lost)) {
      await finish(answer, lost);
      return true;
    }
    record.saved(lost);
    Object.assign(saving, { earlier: thenChanges || empties ? undefined : 'surely', lost: undefined });
    if (!thenChanges) {
      void notify({ title: '上次提交的内容已经保存', content: '您之后的修改没有一起保存。' });
      return true;
    }
    await thenChanges(answer);
    own.isKnown = true;
    // The form is drawn with that first.
    await pause(0);
    return false;
  }

  async function save(): Promise<void> {
    if (files.isSending()) {
      await whileCovered(files.sent, '正在上传...');
      await backAt(here());
    }
    const missing = files.fault();
    if (missing) return tell(missing);
    unheard.compare(completed());
    if ((await isFound()) || !isRight() || !(await mayAdd())) return;
    const { ask } = latest.current;
    const asked = ask ? await ask(completed(), whileAsking) : (true as Asked);
    if (asked === undefined || !(await isSeen())) return;
    const { form, record: stored } = record.now();
    if (saving.hasArrived && isInDoubt() && !record.isOther(stored)) return finish(undefined, form);
    if (!isRight()) return;
    const complete = completed();
    const answer = await send(complete, { stored, asked, signal: patientSignal() });
    await finish(answer, complete);
  }

  /** Covers the form until the answer comes. */
  function waitForAnswer() {
    waits(true);
    cover(() => waits(false));
  }

  async function send(form: Form, more: Sending<Form, Asked>) {
    waitForAnswer();
    // He sees exactly what is sent.
    record.show(form);
    saving.sent = form;
    saving.about = latest.current.about?.(form) || undefined;
    // If the app is closed now, the broker has to know that it was sent.
    own.keep();
    try {
      return await thenTell(latest.current.send(form, more), latest.current.tellOthers ?? (() => {}));
    } catch (error) {
      if (mayBeStored(error)) {
        unheard.settle(form);
        Object.assign(saving, { earlier: 'perhaps', lost: form, lostBy: saving.by });
        record.doubt();
      }
      saving.sent = undefined;
      own.keep();
      throw error;
    } finally {
      saving.sent = undefined;
      uncover();
    }
  }

  async function finish(answer: Answer | undefined, form: Form) {
    const { onDone, closes, empties } = latest.current;
    unheard.settle(form);
    record.saved(form);
    // `onDone` may fill in what the server has added.
    const isMore = () => isStillOpen(here()) && record.isOther(record.now().record);
    const earlier = isAdding() ? 'surely' : undefined;
    Object.assign(saving, { earlier, hasArrived: false });
    if (isMore()) own.keep();
    else own.clear();
    tellDone(answer);
    await onDone?.(answer, form);
    if (empties && !isMore()) {
      record.reset();
      Object.assign(saving, { earlier: undefined, emptiedAt: Date.now() });
    }
    if (!closes) return;
    await pickersClosed(here());
    if (isMore()) return;
    const isHere = isInFront(here());
    close();
    if (typeof closes === 'function' && isHere) closes(answer);
  }

  function close() {
    own.end();
    closeRoute(here(), latest.current.firstStep);
  }

  function fail(error: unknown) {
    const isDoubtful = mayBeStored(error) && (!!own.load() || isAdding());
    // The office may refuse the second one just because it has the first.
    const isRepeated = isDoubtful || (error instanceof Refused && isInDoubt());
    if (!saving.isOvertaken) void tellFailure(error, { isRepeated, close });
  }

  /** He has tapped again before he saw that the form was saved and emptied. */
  const isForTheLast = () =>
    Date.now() - (saving.emptiedAt ?? 0) < A_MOMENT && !record.isOther(record.now().record);

  async function submit(): Promise<void> {
    if (page.isBusy || saving.isOver || isForTheLast() || cutTooLong()) return;
    const { by } = latest.current;
    if (!saving.running) {
      waits(true);
      saving.by = by;
      saving.running = save()
        .catch(fail)
        .finally(() => (saving.running = undefined));
      return saving.running;
    }
    if (!saving.sent) return;
    if (saving.by !== by) return globalToast.show('刚才的提交仍在进行，请等待结果');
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
