/*
 * Runs useForm, keepDraft and useSave together against an office in memory, to see what is stored
 * and how often the broker is asked when an answer comes late. A test first sets up the office,
 * since the hook reads its name and abilities while it is drawn and its ending when it sends.
 * saveSlowly then holds the answer back, stops the waiting, lets the test do something and
 * releases the answer. Afterwards the office hears whatever comes, so the next submit shows how
 * the form copes with what is left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';

import { NO_RIGHT, Refused, Unanswered } from '../../../core/http/failures';
import { useAppWindow } from '../../../core/native/appWindow';
import { context } from '../../../core/session/context';
import { storage } from '../../../core/storage/storage';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../dialogs/confirm';
import { keepDraft } from '../record/keepDraft';
import { useForm } from '../useForm';
import { useSave } from './useSave';

jest.mock('../../dialogs/confirm', () => ({ confirm: jest.fn(), notify: jest.fn() }));

type Viewing = { house: string; time: string };
/** How a save ends. What is "lost" was stored, what is "missed" wasn't: he hears of neither. */
type End = 'heard' | 'lost' | 'missed' | 'refused';
const blank: Viewing = { house: '', time: '' };

/**
 * Shared by the tests and changed in place, so a flag stays as it was set. The tests that use
 * isAway, isClosed or takesOne set them back themselves.
 */
const office = {
  list: [] as Viewing[],
  end: 'heard' as End,
  answer: Promise.resolve(),
  /** Whether the form can change what it has made. Otherwise it is a box in which one entry follows the other. */
  canChange: true,
  /** It accepts only one, and no correction. */
  takesOne: false,
  /** The record that was made can't be loaded. */
  isAway: false,
  /** The broker may not look for records. */
  isClosed: false,
  name: '',
};

function useViewing() {
  // The position in office.list of the record that this form has made. It is gone with the form:
  // one that is opened anew appends again.
  const made = useRef<number>(undefined);
  const state = useForm(blank, { name: office.name });
  const { openedForm } = state;
  // The position comes from findSaved, as send returns undefined even when it is heard. It travels
  // as text, in which the first one, '0', is truthy, unlike the number 0.
  async function thenChanges(at: string) {
    if (office.isAway) throw new Unanswered('网络超时');
    made.current = Number(at);
  }
  useEffect(() => keepDraft(openedForm, {}), [openedForm]);
  const { submit, onCancel } = useSave<Viewing, string | undefined>(state, {
    async send(viewing) {
      // Read before the wait, so that how a save ends is settled when it is sent and not when it
      // is answered.
      const { end, answer, list } = office;
      // Stored before the answer, so a lost save is in the list while the form still waits. With
      // made at 0 a correction replaces the first entry; without it, it lands behind the last one.
      if (end === 'heard' || end === 'lost') list[made.current ?? list.length] = viewing;
      await answer;
      if (end === 'refused') throw new Refused('E0001', '今天已满');
      // Lost and missed throw the same error: the form can tell them apart only by looking for the
      // record.
      if (end !== 'heard') throw new Unanswered('网络超时');
      return undefined;
    },
    async findSaved(sent) {
      if (office.isClosed) throw new Refused(NO_RIGHT, null);
      const at = office.list.findIndex((one) => one.time === sent.time && one.house === sent.house);
      return at < 0 ? undefined : `${at}`;
    },
    ...(office.takesOne ? { again: 'never' } : office.canChange ? { thenChanges } : { empties: 'house' }),
  });
  return { openedForm, submit, onCancel };
}

const aMoment = () => act(() => new Promise<void>((done) => setTimeout(done, 2)));
/**
 * The offer to go on with a draft comes after the first drawing. Thanks to the pause, callers can
 * count questions as soon as this returns.
 */
async function open() {
  const form = await renderHook(useViewing);
  await aMoment();
  return form;
}
type Opened = Awaited<ReturnType<typeof open>>;
const enter = ({ result }: Opened, viewing: Viewing) =>
  act(async () => result.current.openedForm.record.change(viewing));

/** He stops waiting, does something else, and only then the answer comes. */
async function saveSlowly({ result }: Opened, end: End, meanwhile: () => Promise<unknown>) {
  // The promise runs its callback at once, so release is the real one before submit reads
  // office.answer.
  let release = () => {};
  Object.assign(office, { end, answer: new Promise<void>((done) => (release = done)) });
  let ended: Promise<void>;
  await act(async () => {
    // Not awaited here, since it can't end before release. The two milliseconds let the save reach
    // send before the broker stops waiting.
    ended = result.current.submit();
    await new Promise((done) => setTimeout(done, 2));
  });
  await act(async () => result.current.onCancel());
  await meanwhile();
  await act(async () => {
    release();
    await ended;
  });
  Object.assign(office, { end: 'heard', answer: Promise.resolve() });
}

/** Answers the questions of the form. Returns how many there were. */
function questions(answer: boolean) {
  // The reset drops earlier calls, so what is counted are the questions asked from here on.
  const { mock } = jest.mocked(confirm).mockReset().mockResolvedValue(answer);
  return () => mock.calls.length;
}

beforeEach(async () => {
  context.managerSid = 'signed in';
  await storage.save({ key: 'personInfo', data: { id: '1' } });
});

/**
 * The second differs from the first in time and the third in house, so findSaved takes neither for
 * the first.
 */
const [first, corrected, next]: Viewing[] = [
  { house: 'A', time: '9' },
  { house: 'A', time: '10' },
  { house: 'B', time: '9' },
];

// A lost save that can be changed: the first viewing is at 0, findSaved returns '0', made becomes
// 0 and the correction replaces it without a question. A missed one isn't found, so the broker is
// asked once, and the correction becomes the only entry. Without thenChanges the correction is a
// second entry, which is why even a heard save leads to a question there.
it.each<[End, canChange: boolean, asked: number, stored: Viewing[]]>([
  ['heard', true, 0, [corrected]],
  ['lost', true, 0, [corrected]],
  ['missed', true, 1, [corrected]],
  ['refused', true, 0, [corrected]],
  ['heard', false, 1, [first, corrected]],
  ['lost', false, 1, [first, corrected]],
  ['missed', false, 1, [corrected]],
  ['refused', false, 0, [corrected]],
])('stores a correction made before the answer was %s (can be changed: %s)', async (...row) => {
  const [end, canChange, asked, stored] = row;
  Object.assign(office, { list: [], canChange, name: `corrected ${end} ${canChange}` });
  const form = await open();
  await enter(form, first);
  await saveSlowly(form, end, () => enter(form, corrected));
  const count = questions(true);
  await act(() => form.result.current.submit());
  expect(office.list).toEqual(stored);
  expect(count()).toBe(asked);
  await form.unmount();
});

it.each<End>(['heard', 'lost'])(
  'asks before it sends again what was %s if the broker has no right to look for that',
  async (end) => {
    Object.assign(office, { list: [], canChange: true, isClosed: true, name: `no right ${end}` });
    const form = await open();
    await enter(form, first);
    // With findSaved refused nobody learns the position. The correction can't replace the first
    // entry and, once the broker agrees, is stored behind it.
    await saveSlowly(form, end, () => enter(form, corrected));
    const count = questions(true);
    await act(() => form.result.current.submit());
    expect(count()).toBe(1);
    expect(office.list).toEqual([first, corrected]);
    await form.unmount();
    office.isClosed = false;
  },
);

it('goes on with the record that it has made, however often that gets no answer', async () => {
  Object.assign(office, { list: [], canChange: true, name: 'away' });
  const form = await open();
  const submit = async () => {
    await act(() => form.result.current.submit());
    await aMoment();
  };
  await enter(form, first);
  await saveSlowly(form, 'lost', () => enter(form, corrected));
  const count = questions(true);
  // thenChanges fails now, so made stays undefined. If the correction were sent all the same, it
  // would be appended as a second record.
  office.isAway = true;
  await submit();
  office.isAway = false;
  office.end = 'missed';
  await submit();
  expect(office.list).toEqual([first]);
  office.end = 'heard';
  await submit();
  expect(office.list).toEqual([corrected]);
  expect(count()).toBe(0);
  await form.unmount();
});

// The offers are the questions at the next two openings, each answered with no. After a lost or
// missed save the first no is final; what was refused is offered again. An emptied box isn't
// opened anew for the next record, so its first offer comes only at the last opening.
it.each<[End, stored: Viewing[], offers: number[]]>([
  ['heard', [first, next], [0, 0]],
  ['lost', [first, next], [1, 0]],
  ['missed', [next], [1, 0]],
  ['refused', [next], [1, 1]],
])('begins the next record while the last one is %s', async (end, stored, offers) => {
  for (const isEmptied of [true, false]) {
    Object.assign(office, { list: [], canChange: !isEmptied, name: `next ${end} ${isEmptied}` });
    const form = await open();
    await enter(form, first);
    await saveSlowly(form, end, () => (isEmptied ? enter(form, blank) : form.unmount()));
    expect(form.result.current.openedForm.holdsMore()).toBe(false);

    const offered = questions(false);
    const other = isEmptied ? form : await open();
    expect(offered()).toBe(isEmptied ? 0 : offers[0]);
    expect(other.result.current.openedForm.record.now().form).toEqual(blank);
    const asked = questions(true);
    await enter(other, next);
    await act(() => other.result.current.submit());
    expect(office.list).toEqual(stored);
    expect(asked()).toBe(0);
    await other.unmount();

    const again = questions(false);
    const last = await open();
    expect(again()).toBe(isEmptied ? offers[0] : offers[1]);
    await last.unmount();
  }
});

it('offers a correction of what was on its way when an Android drew the app anew', async () => {
  Object.assign(office, { list: [], canChange: true, name: 'drawn anew' });
  const app = await renderHook(useAppWindow);
  const form = await open();
  await enter(form, first);
  await saveSlowly(form, 'heard', async () => {
    // The window goes before the form here. In the test above the form goes alone, as when the
    // broker leaves it.
    await enter(form, corrected);
    await app.unmount();
    await form.unmount();
  });
  await renderHook(useAppWindow);
  const count = questions(true);
  const again = await open();
  expect(count()).toBe(1);
  expect(again.result.current.openedForm.record.now().form).toEqual(corrected);
  await again.unmount();
});

// With a record that can be changed, the form ends where the stored one is, and nothing more is
// sent. In the box an empty house is enough to begin a new entry, even though the time is still 9.
it('is done without a question if he takes his correction back, or empties only the box', async () => {
  for (const canChange of [true, false]) {
    Object.assign(office, { list: [], canChange, name: `back ${canChange}` });
    const form = await open();
    await enter(form, first);
    await saveSlowly(form, 'heard', () => enter(form, canChange ? corrected : { ...first, house: '' }));
    const count = questions(true);
    await enter(form, canChange ? first : next);
    await act(() => form.result.current.submit());
    expect(office.list).toEqual(canChange ? [first] : [first, next]);
    expect(count()).toBe(0);
    await form.unmount();
  }
});

it('never sends a second save that he has taken back, or left behind, before its turn came', async () => {
  const told = jest.spyOn(globalToast, 'show');
  for (const isLeft of [false, true]) {
    Object.assign(office, { list: [], canChange: true, name: `second ${isLeft}` });
    const form = await open();
    await enter(form, first);
    let second: Promise<void>;
    await saveSlowly(form, 'heard', async () => {
      await enter(form, corrected);
      // The void keeps act from waiting for the second save. That one waits for the first, which
      // is released only after this callback, so the test would hang.
      await act(async () => void (second = form.result.current.submit()));
      if (isLeft) return form.unmount();
      await act(async () => form.result.current.onCancel());
      expect(told).toHaveBeenLastCalledWith('之前的内容仍在提交，这次的内容尚未提交');
    });
    await act(() => second);
    expect(office.list).toEqual([first]);
    if (!isLeft) await form.unmount();
  }
});

it.each<End>(['heard', 'lost'])(
  'says that a correction comes too late where the office takes only one, and never offers to send it (%s)',
  async (end) => {
    Object.assign(office, { list: [], takesOne: true, name: `only one ${end}` });
    const told = jest.spyOn(globalToast, 'show');
    const form = await open();
    await enter(form, first);
    await saveSlowly(form, end, () => enter(form, corrected));
    if (end === 'heard') expect(told).toHaveBeenLastCalledWith('刚才的内容已经提交，不能再修改');
    const count = questions(true);
    // The second tap must fare like the first: no question, nothing sent. Clearing the toast
    // before each makes sure that it is told anew.
    for (let tap = 0; tap < 2; tap++) {
      told.mockClear();
      await act(() => form.result.current.submit());
      expect(told).toHaveBeenLastCalledWith('刚才的内容已经提交，不能再修改');
      await aMoment();
    }
    await form.unmount();
    const next = await open();
    expect(count()).toBe(0);
    expect(office.list).toEqual([first]);
    await next.unmount();
    office.takesOne = false;
  },
);
