import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { mayBeStored, Refused } from '../../../core/http/failures';
import { patientSignal } from '../../../core/http/sending';
import { thenTell } from '../../../core/http/thenTell';
import { takeTap } from '../../../core/native/touch/doubleTaps';
import { backAt, isInFront, pickersClosed } from '../../../core/navigation/frontScreen';
import { closeRoute } from '../../../core/navigation/navigation';
import { globalToast } from '../../../core/toast';
import { endTyping } from '../../../core/typing/endTyping';
import { tellOtherSending } from '../../changes/lateNews';
import { confirm, notify } from '../../dialogs/confirm';
import type { WhileBusy } from '../../dialogs/useBusy';
import { listStatusOf } from '../../page/status/statuses';
import { type Fault, findFault } from '../checks';
import type { Running } from '../record/openForm';
import type { FormState } from '../useForm';
import type { SaveOptions, Sending } from './SaveOptions';
import { noticeOf, takeNewest } from './takeNewest';
import { useCover } from './useCover';
import { useDrawn } from './useDrawn';
import { useTelling } from './useTelling';

/** In ms. */
const A_MOMENT = 1000;

const questions = {
  perhaps: {
    title: '上次提交没有收到回复，内容可能已经保存。请先核对，以免重复。',
    okText: '仍要提交',
    cancelText: '先去核对',
  },
  /** The record that was made can't be changed from here. */
  surely: {
    title: '上次提交的内容已经保存',
    content: '您之后的修改没有保存。再次提交会新增一条记录，是否继续？',
    okText: '继续提交',
    cancelText: '取消',
  },
};

/** Whoever may save records but not look them up can't know whether one is stored. */
const ifAllowed = <Found>(search: Promise<Found>) =>
  search.catch((error) => {
    if (listStatusOf(error) !== 'no-permission') throw error;
    return undefined;
  });

/**
 * Saves a form: waits for its uploads, runs the checks, takes over what others have changed meanwhile, and sends it. One
 * save runs at a time and is heard to its end, also after the broker has stopped waiting or left the form.
 */
export function useSave<Form extends object, Answer = unknown, Asked = true>(
  { openedForm }: FormState<Form>,
  options: SaveOptions<Form, Answer, Asked>,
) {
  const { record, files, saving } = openedForm;
  const { whileCovered, cover, uncover, ...page } = useCover();
  const [fault, setFault] = useState<Fault>();
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  // After the effect above, which it waits for.
  const drawn = useDrawn();
  const isEmpty = () => !!latest.current.empties && openedForm.record.isEmpty(latest.current.empties);
  const beginNext = useEffectEvent(() => isEmpty() && saving.nextBegan());
  useEffect(() => record.subscribe(beginNext), [record]);
  const emptiedAt = useRef(0);
  const { here, tell, waits, stopsWaiting, tellDone, tellRest, tellFailure } = useTelling(openedForm, latest);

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

  /** Returns false if the broker has to mend something first, and tells him what. */
  function runChecks() {
    const found = findFault(latest.current.checks ?? [], completed(), latest.current.rows);
    setFault(found);
    if (found) tell(found.text);
    return !found;
  }

  /** Takes over what others have changed. Returns false if the broker has to look at it before anything is sent. */
  async function takeOverNews() {
    const { agrees, rows, otherParts, tellOthers } = latest.current;
    const text = await takeNewest(openedForm, { agrees, rows, otherParts, tellOthers, whileCovered });
    // Not awaited: a quick broker saves while the notice is still closing.
    if (text) void backAt(here()).then(() => notify(noticeOf(text, agrees)));
    return !text;
  }

  const isAdding = () =>
    saving.target.is !== 'change' &&
    (latest.current.again ?? (openedForm.isKnown ? 'repeats' : 'asks')) !== 'repeats';
  const isFinal = () => latest.current.again === 'never';
  /** This button has sent something without getting an answer. */
  const isInDoubt = () => saving.isInDoubt(latest.current.by);

  /** Asks before this may make a second record. Returns false if nothing is to be sent. */
  async function askToAdd() {
    const { earlier, doubt } = saving;
    if (!isAdding() || !earlier || (earlier === 'perhaps' && doubt?.isAware)) return true;
    if (saving.isFinal() && isFinal()) {
      tellRest();
      return false;
    }
    // What he has just read of the last save says the same, and would cover the question.
    globalToast.close();
    return confirm(questions[earlier]);
  }

  /**
   * Looks for what the last save has made, if the record itself doesn't tell. Returns true if it has arrived after all
   * and nothing is left to send.
   */
  async function finishIfStored() {
    const { findSaved, closes } = latest.current;
    const lost = saving.lost();
    const isSought = findSaved && lost && isInDoubt() && saving.target.is !== 'change';
    const answer = isSought && (await whileCovered((signal) => ifAllowed(findSaved(lost, signal))));
    if (!answer) return false;
    // A form that stays open with its record sends the rest with the next tap.
    const goesOn = !closes && !isAdding();
    const isAll = goesOn || !record.isOther(lost);
    if (isAll) await finish(answer, lost);
    else saving.wasFound(answer, { isFinal: isFinal() });
    return isAll;
  }

  /** What he has changed since a new record was stored goes to that record, if it can be changed. */
  async function goOnWithStored() {
    const { findSaved, thenChanges } = latest.current;
    const { target } = saving;
    if (target.is !== 'made' || !thenChanges) return;
    const found = await whileCovered(async (signal) => {
      const search = async () => findSaved?.(record.now().stored, signal);
      const answer = (target.answer as Answer) || (await ifAllowed(search()));
      return answer ? { newest: await thenChanges(answer, signal) } : undefined;
    });
    if (!found) return;
    saving.becameChange(found.newest ?? undefined);
    // Only then it sends a change, and no second record.
    await drawn();
  }

  async function save(): Promise<void> {
    if (await endTyping()) return;
    files.sendAgain();
    if (files.isSending()) {
      const haveAllCome = await whileCovered(files.sent, '正在上传...');
      await backAt(here());
      // He has just read why something that he had picked is missing.
      if (!haveAllCome) return;
    }
    const missing = files.fault();
    if (missing) return tell(missing);
    saving.compare(completed());
    if (await finishIfStored()) return;
    if (saving.isAllMade()) return finish(saving.answer() as Answer, record.now().form);
    await goOnWithStored();
    if (!runChecks() || !(await askToAdd())) return;
    const { ask } = latest.current;
    const asked = ask ? await ask(completed(), whileAsking) : (true as Asked);
    if (asked === undefined || !(await takeOverNews())) return;
    const { form, stored } = record.now();
    if (saving.doubt?.is === 'arrived' && isInDoubt() && !record.isOther(stored))
      return finish(undefined, form);
    if (!runChecks()) return;
    const complete = completed();
    const answer = await send(complete, { stored, asked, signal: patientSignal() });
    await finish(answer, complete);
  }

  /** Covers the form until the answer comes. */
  function waitForAnswer() {
    waits();
    cover(stopsWaiting, { isSent: true });
  }

  /** The save may have begun before he left the form and opened it again, and then uncovers only the closed one. */
  async function ended(running: Running) {
    await running.end;
    uncover();
  }

  /** One save after the other, or the first could arrive last. Returns false if the broker takes the next one back. */
  async function waitForTurn(running: Running) {
    const next = { isSame: !!saving.sent };
    running.next = next;
    waits();
    const takeBack = () => {
      running.next = undefined;
      stopsWaiting({ isNextTaken: true });
    };
    cover(takeBack, { isSent: false });
    await ended(running);
    return running.next === next;
  }

  async function send(form: Form, more: Sending<Form, Asked>) {
    waitForAnswer();
    // He sees exactly what is sent.
    record.show(form);
    const { by, about, tellOthers = () => {} } = latest.current;
    saving.wasSent(form, { by, about: about?.(form) || undefined });
    const running = openedForm.running!;
    running.isSent = true;
    try {
      return await thenTell(latest.current.send(form, more), tellOthers);
    } catch (error) {
      running.isUnheard = mayBeStored(error);
      if (running.isUnheard) saving.gotNoAnswer(form);
      else saving.wasRefused(form);
      throw error;
    } finally {
      running.isSent = false;
      uncover();
    }
  }

  async function finish(answer: Answer | undefined, form: Form) {
    const { onDone, closes, empties } = latest.current;
    const { isHere, hasMore } = saving.wasStored(form, answer, { adds: isAdding(), isFinal: isFinal() });
    tellDone(answer, hasMore && !openedForm.running?.next?.isSame);
    onDone?.(answer, form);
    // `onDone` may have filled in what the server has added.
    const isMore = () => !isHere || record.isOther(record.now().stored);
    if (empties && !isMore()) {
      record.reset();
      emptiedAt.current = Date.now();
    }
    if (!closes) return;
    await pickersClosed(here());
    if (isMore()) return;
    const isWatching = isInFront(here());
    close();
    if (typeof closes === 'function' && isWatching) closes(answer);
  }

  function close() {
    openedForm.end();
    // All of its steps.
    closeRoute(here(), openedForm.screen);
  }

  function fail(error: unknown) {
    const { running } = openedForm;
    // The office may refuse the second one just because it has the first.
    const mayHaveArrived = running?.isUnheard || (error instanceof Refused && isInDoubt());
    const isRepeated = !!mayHaveArrived && !latest.current.storesNothing;
    if (!running?.next?.isSame) void tellFailure(error, { isRepeated, close });
  }

  /** He has tapped again before he saw that the form was saved and emptied. */
  const isForTheLast = () => Date.now() - emptiedAt.current < A_MOMENT && isEmpty();

  async function submit(): Promise<void> {
    if (page.isBusy || saving.isOver || isForTheLast() || !takeTap()) return;
    const { by } = latest.current;
    const { running } = openedForm;
    if (!running) {
      waits();
      const end = save()
        .catch(fail)
        .finally(() => (openedForm.running = undefined));
      openedForm.running = { by, end };
      return end;
    }
    // He is being asked something.
    if (!running.isSent) return;
    if (running.by !== by) return tellOtherSending();
    if (await endTyping()) return;
    // It has come to its end meanwhile.
    if (openedForm.running !== running) return submit();
    if (saving.sent && !record.isOther(saving.sent)) {
      waitForAnswer();
      return ended(running);
    }
    if (await waitForTurn(running)) return submit();
  }

  return { submit, ...page, fault, openedForm };
}
