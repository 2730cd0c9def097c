/*
 * Tests how the note form keeps, offers and saves what a broker writes, and what happens when a
 * load or a save fails. The helpers open the form for a house and write a section on its own page,
 * as a user would. Several tests leave the form and open it again, because a draft, the offer to
 * load it and the effect of a lost answer show only then. The last one runs the section checks
 * without a screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { goBack, navigationRef, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { showScreen } from '../../testing/showScreen';
import { firstFault } from '../../widgets/forms/checks';
import { sectionChecks } from './sectionChecks';

/** The first broker has written about the first of these offices, and nobody about the second. */
const known = { roomId: '100003', roomNo: 'ZB100003' };
const fresh = { roomId: '100004', roomNo: 'ZB100004' };
const OFFER = '上次有未保存的笔记，是否加载笔记内容？';

const user = userEvent.setup();
const openNote = (pageType: 'ADD' | 'EDIT', house = fresh) =>
  act(async () => {
    const kind = { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' } as const;
    push('NoteForm', { roomKivDetail: { ...house, ...kind } as RoomRecord, pageType });
  });
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const pressRow = async (name: string) => user.press(await screen.findByRole('button', { name }));

async function write(section: string, text: string) {
  await pressRow(section);
  // The pattern matches whatever the box holds, so this works for empty and filled sections alike.
  // Once cleared, the box is found again by its empty value.
  await user.clear(await screen.findByDisplayValue(/.*/));
  await user.type(screen.getByDisplayValue(''), text);
  await press('确定');
}

it('keeps a draft for each house and broker, and offers it until the note is saved', async () => {
  const office = await showScreen('Setting');
  await openNote('ADD');
  // The section page strips the emoji, so the row shows the text without it.
  await write('笔记标题', '两面采光😀');
  expect(await screen.findByText('两面采光')).toBeOnTheScreen();
  await act(async () => goBack());
  await openNote('EDIT', known);
  await write('其他说明', '走侧门');
  expect(await screen.findByText('走侧门')).toBeOnTheScreen();
  await press('保存');
  await waitFor(async () => expect(await office.asked(APIS.updateRoomNote)).toHaveLength(1));
  // The texts that the broker hasn't opened stay as they were.
  expect((await office.asked(APIS.updateRoomNote))[0].body).toMatchObject({
    roomNoteId: '1000031001',
    otherInstructions: '走侧门',
    familyDecorate: expect.stringMatching(/.{10}/),
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Setting'));

  // The save has ended the draft, so the stored text appears and no offer comes.
  await openNote('EDIT', known);
  await screen.findByText('走侧门');
  expect(screen.queryByText(OFFER)).toBeNull();
  await act(async () => goBack());

  // A second broker opens the house that the first one has a draft for and must not be offered it.
  // The first one still gets it after coming back.
  await act(() => logOut());
  await showScreen('Setting', { as: '13800000004' });
  await openNote('ADD');
  await screen.findByText('户型装修');
  expect(screen.queryByText(OFFER)).toBeNull();

  await showScreen('Setting');
  await openNote('ADD');
  await screen.findByText(OFFER);
  await press('确定');
  expect(await screen.findByText('两面采光')).toBeOnTheScreen();
});

it('asks no more about a save without an answer once the note turns out to be stored', async () => {
  const office = await showScreen('Setting');
  // The update is stored, but its answer never arrives, so the form can't tell whether it worked.
  await office.force({ path: APIS.updateRoomNote, isLost: true });
  await openNote('EDIT', known);
  await write('其他说明', '走侧门');
  await press('保存');
  await screen.findByText(/内容可能已经保存/);
  await act(async () => goBack());

  await openNote('EDIT', known);
  await screen.findByText('走侧门');
  await write('其他说明', '走正门');
  // Reloading has shown that the first save was stored, so this one goes out without a question.
  // The second request is the proof.
  await press('保存');
  await waitFor(async () => expect(await office.asked(APIS.updateRoomNote)).toHaveLength(2));
});

it('lets nobody save over a note that could not be loaded', async () => {
  const office = await showScreen('Setting');
  await office.force({ path: APIS.selectRoomNoteCollect, http: 500 });
  await openNote('EDIT', known);
  await screen.findByText('重新加载');
  // Saving without the loaded texts could replace the stored ones, so the button has to be absent
  // until a retry succeeds.
  expect(screen.queryByText('保存')).toBeNull();
  await press('重新加载');
  expect(await screen.findByText('保存')).toBeOnTheScreen();
});

it('brings back the text of a section after the session has ended', async () => {
  const open = async () => {
    await showScreen('Setting');
    await openNote('ADD', { roomId: '100005', roomNo: 'ZB100005' });
    await pressRow('户型装修');
  };
  await open();
  await user.type(await screen.findByDisplayValue(''), '大开间');
  // The session ends before the section is confirmed, so the text comes back from what the section
  // page itself has kept. Its three characters are fewer than the ten required, which the confirm
  // below reports.
  await act(() => logOut());
  await open();
  expect(await screen.findByDisplayValue('大开间')).toBeOnTheScreen();
  await press('确定');
  expect(await screen.findByText('最少输入10个字符')).toBeOnTheScreen();
});

// Each row holds a text and its first fault. The second text is a banned word too, but at two
// characters it fails on length first. The third has nineteen characters and reaches the word
// check, which names a repeated word once and finds QQ in lower case. Ten blanks pass.
it.each([
  ['', '请输入内容'],
  ['微信', '最少输入10个字符'],
  ['加QQ或微信，大家都说全城最低，加微信', '户型装修有敏感词(全城最低、微信、qq)'],
  [' '.repeat(10), undefined],
])('checks %j', (text, fault) => {
  expect(firstFault(sectionChecks('户型装修', 10), { text })).toBe(fault);
});
