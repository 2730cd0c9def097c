/*
 * Plays sixty random but repeatable stories of a broker who enters viewings while answers get
 * lost, and compares the office's list with what it ought to hold. play keeps two books beside the
 * office: expected, with what must be stored, and inDoubt, with what the broker can't be sure of.
 * From these it works out before each save whether a question is due. A story comes back only if
 * something went wrong, with its steps before the faults.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';

import { Unanswered } from '../../../core/http/failures';
import { context } from '../../../core/session/context';
import { storage } from '../../../core/storage/storage';
import { confirm, notify } from '../../dialogs/confirm';
import { keepDraft } from '../record/keepDraft';
import { useForm } from '../useForm';
import { useSave } from './useSave';

jest.mock('../../dialogs/confirm', () => ({ confirm: jest.fn(), notify: jest.fn() }));

type Viewing = { house: string; time: string };
type Answer = 'heard' | 'lost' | 'missed';
const nothing: Viewing = { house: '', time: '' };
const isSame = (one: Viewing, other: Viewing) => one.house === other.house && one.time === other.time;

const office = { list: [] as Viewing[], answer: 'heard' as Answer, name: '' };

const thenChanges = jest.fn();

/** A form for one of many new records. */
function useViewing() {
  const state = useForm(nothing, { name: office.name });
  const { openedForm } = state;
  useEffect(() => keepDraft(openedForm, {}), [openedForm]);
  const { submit } = useSave<Viewing, Viewing>(state, {
    async send(viewing) {
      // Nothing is checked for duplicates here, so a viewing that is sent twice stands in the list
      // twice.
      if (office.answer !== 'missed') office.list.push(viewing);
      if (office.answer !== 'heard') throw new Unanswered('网络超时');
      return viewing;
    },
    findSaved: async (sent) => office.list.find((one) => isSame(one, sent)),
    thenChanges,
    empties: 'house',
  });
  return { openedForm, submit };
}

const pause = () => act(() => new Promise<void>((done) => setTimeout(done, 2)));

async function open() {
  context.managerSid = 'signed in';
  const form = await renderHook(useViewing);
  await pause();
  return form;
}
type Opened = Awaited<ReturnType<typeof open>>;

async function save({ result }: Opened, answer: Answer) {
  office.answer = answer;
  await act(() => result.current.submit());
}
const enter = ({ result }: Opened, viewing: Viewing) =>
  act(async () => result.current.openedForm.record.change(viewing));

async function close(form: Opened, isCutOff: boolean) {
  // The session must be gone before the form is. The other way round the broker would simply have
  // left the form.
  if (isCutOff) context.managerSid = '';
  await form.unmount();
  await pause();
}

/** The same numbers for each seed. */
function diceOf(seed: number) {
  let state = seed * 7919 + 1;
  // The products stay far below 2^53, so they are exact. Seed 1 starts at 7920, and its first
  // roll(2) gives 382306320 % 2 = 0, house A. One roll more or less changes the rest of a story.
  return (sides: number) => (state = (state * 48_271) % 2_147_483_647) % sides;
}
const answers: Answer[] = ['heard', 'lost', 'missed'];

/** Enters some viewings, each in a form of its own or in an emptied one. Returns what went wrong. */
async function play(seed: number) {
  const roll = diceOf(seed);
  const story: string[] = [];
  const faults: string[] = [];
  const expected: Viewing[] = [];
  Object.assign(office, { list: [], name: `viewing ${seed}` });
  /** What he has entered without knowing how that has ended. */
  let inDoubt: Viewing[] = [];
  let emptied: Opened | undefined;

  for (let turn = 1; turn < 7; turn++) {
    const next = { house: 'AB'[roll(2)], time: `${turn}` };
    // With nothing in doubt this rolls one side and finds undefined; roll(0) would be NaN.
    const earlier = inDoubt[roll(inDoubt.length || 1)];
    const way = earlier ? ['again', 'nearly', 'another'][roll(3)] : 'another';
    // "nearly" has the house of a viewing in doubt but a time of its own: a new record that must
    // not be taken for the old one.
    const viewing = way === 'again' ? earlier : way === 'nearly' ? { ...next, house: earlier.house } : next;
    let form = emptied ?? (await open());
    emptied = undefined;
    await enter(form, viewing);
    let isAgain = way === 'again';
    // After an answer that he hasn't heard he may try once more, with a restart of the app between.
    for (const isLast of [false, true]) {
      const answer = answers[roll(3)];
      story.push(`${way} ${viewing.house}${viewing.time} ${answer}`);
      // Taken before the save, as the question depends on what the office held until then.
      const isStored = expected.some((one) => isSame(one, viewing));
      jest.mocked(confirm).mockClear().mockResolvedValue(true);
      jest.mocked(notify).mockClear();
      await save(form, answer);
      if (!isStored && answer !== 'missed') expected.push(viewing);
      const isKnown = answer === 'heard' || isStored;
      inDoubt = [...inDoubt.filter((one) => !isSame(one, viewing)), ...(isKnown ? [] : [viewing])];

      // After a missed try the same viewing isn't found, so one question is due. After a lost one
      // findSaved finds it, and the save ends without asking.
      const asks = isAgain && !isStored ? 1 : 0;
      if (jest.mocked(confirm).mock.calls.length !== asks)
        faults.push(`asks ${asks ? 'nothing' : 'needlessly'}`);
      if (answer === 'heard' && jest.mocked(notify).mock.calls.length) faults.push('tells what is not so');
      if (!isKnown && !roll(3)) {
        story.push('emptied');
        await enter((emptied = form), nothing);
      }
      if (isKnown || emptied || isLast || roll(2)) break;
      isAgain = true;
      if (!roll(2)) continue;
      story.push('restart');
      await close(form, true);
      // He is asked then, and not again when he saves.
      form = await open();
      // The reopened form has its text from the draft, since confirm still resolves to true. That
      // question is cleared from the mock before the next save is counted.
      isAgain = false;
    }
    if (!emptied) await close(form, false);
  }
  await emptied?.unmount();
  // Compares the order as well, so a viewing that is missing, doubled or stored too late is a
  // fault.
  if (JSON.stringify(office.list) !== JSON.stringify(expected)) faults.push(JSON.stringify(office.list));
  return faults.length ? [...story, ...faults] : [];
}

it('stores each of several new records once, whatever became of the one before', async () => {
  await storage.save({ key: 'personInfo', data: { id: '1' } });
  const faults: string[][] = [];
  for (let seed = 1; seed <= 60; seed++) faults.push(await play(seed));
  expect(faults.filter(({ length }) => length)).toEqual([]);
  expect(thenChanges).not.toHaveBeenCalled();
});
