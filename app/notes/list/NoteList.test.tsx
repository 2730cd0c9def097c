/*
 * Tests the list of notes about one house: sorting, limiting by age, praising, complaining and
 * deleting, as a leader and as an ordinary broker. Every test opens the same twelve notes and most
 * of the proof lies in the requests that the office received. Answers are held back, refused or
 * lost on purpose, to check what the screen does between a press and the reply.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { navigationRef } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

/** Twelve brokers have written about it. */
const house = { roomId: '100003', roomNo: 'ZB100003', leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' };
const user = userEvent.setup();
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const pressFirst = async (name: string) => user.press((await screen.findAllByRole('button', { name }))[0]);

/** Presses the button on one of his colleagues' notes. His own is deleted in another way. */
async function deletesNote(turn = 0) {
  // The positions in this answer are used to pick among the buttons on the screen. That works
  // while the list is in the server's default order and each note has a delete button, as for a
  // leader.
  const { items } = (await get(APIS.pageNoteList, { roomNo: house.roomNo }))!;
  // An empty array makes flatMap drop his own note, while the others leave their index. If his own
  // is at 0, the result starts 1, 2, 3, and turn 1 presses the button at index 2.
  const others = items.flatMap(({ itself }, index) => (itself ? [] : index));
  await user.press(screen.getAllByRole('button', { name: '删除笔记' })[others[turn]]);
}

async function openList(as?: string) {
  const office = await showScreen('NoteList', { params: { roomKivDetail: house }, as });
  await waitFor(() => expect(screen.getAllByText('笔记标题')).toHaveLength(12));
  // Each reload starts with page 1. The request that opened the list is taken off, so 0 means it
  // was loaded once.
  const reloads = async () =>
    (await office.asked(APIS.pageNoteList)).filter(({ query }) => query.currentPage === '1').length - 1;
  return { ...office, reloads };
}

it('starts with the oldest or the most praised notes, and applies the longer period', async () => {
  const office = await openList();
  const choices = async () => {
    // Takes out the house and the paging, so that only the sorting and the period are compared.
    const { roomNo, currentPage, pageSize, ...chosen } = (await office.lastQuery(APIS.pageNoteList))!;
    return chosen;
  };
  expect(await choices()).toEqual({});
  // Each step builds on the one before. With both periods on, the query carries the longer, and
  // switching that off brings the shorter back.
  for (const [chip, chosen] of [
    ['按时间', { time: 'ASC' }],
    ['按时间', { time: 'DESC' }],
    ['按好评数', { praiseAmount: 'DESC' }],
    ['7天内笔记', { praiseAmount: 'DESC', roomNoteDateEnum: 'SEVEN_DAY' }],
    ['30天内笔记', { praiseAmount: 'DESC', roomNoteDateEnum: 'ONE_MONTH' }],
    ['30天内笔记', { praiseAmount: 'DESC', roomNoteDateEnum: 'SEVEN_DAY' }],
  ] as const) {
    await press(chip);
    await waitFor(async () => expect(await choices()).toEqual(chosen));
  }
});

it('shows a praise at once, and opens no complaint about a note that has one', async () => {
  const office = await openList();
  const count = () => screen.getAllByText(/^\(\d+\)$/)[0].props.children;
  const before = count();
  const refusal = { status: 'E0001', message: '系统繁忙' };
  // While the answer is held, a changed count can come only from the screen itself. The refusal
  // then has to restore the old one.
  await office.force({ path: APIS.saveRoomNoteComment, ...refusal, isHeld: true });
  await pressFirst('点赞');
  expect(count()).not.toBe(before);
  await office.release();
  expect(await screen.findByText('系统繁忙')).toBeOnTheScreen();
  expect(count()).toBe(before);
  await pressFirst('点赞');
  const after = count();
  expect(after).not.toBe(before);
  // The count stays the same after the server's own has come.
  await waitFor(async () => expect(await office.reloads()).toBe(2));
  expect(count()).toBe(after);

  // The office reports that a complaint is already pending, so a message appears and the list
  // stays the current route.
  await office.force({ path: APIS.checkNoteVerify, result: true });
  await press('投诉');
  expect(await screen.findByText('该笔记已被投诉，正在处理中')).toBeOnTheScreen();
  expect(navigationRef.getCurrentRoute()?.name).toBe('NoteList');
});

it('deletes any note for a leader, who has to say why', async () => {
  const office = await openList();
  await deletesNote();
  await press('确定');
  expect((await screen.findAllByText('请输入原因')).length).toBeGreaterThan(0);
  await user.type(screen.getByPlaceholderText('请输入原因'), '与房源不符');
  await office.force({ path: APIS.deleteRoomNote, status: 'E0001', message: '系统繁忙' });
  await press('确定');
  expect(await screen.findByText('系统繁忙')).toBeOnTheScreen();

  // Another broker may have deleted it first, and a lost answer says nothing, so the list reloads.
  await waitFor(async () => expect(await office.reloads()).toBe(1));
  // A 504 leaves open whether the note is gone. The list reloads, but the dialog keeps its reason,
  // so the delete can be tried again without typing.
  await office.force({ path: APIS.deleteRoomNote, http: 504 });
  await press('确定');
  await waitFor(async () => expect(await office.reloads()).toBe(2));
  expect(screen.getByDisplayValue('与房源不符')).toBeOnTheScreen();
  await press('确定');
  expect(await screen.findByText('删除成功')).toBeOnTheScreen();
  expect((await office.asked(APIS.deleteRoomNote)).at(-1)?.body).toMatchObject({ reasonDesc: '与房源不符' });
  await waitFor(() => expect(screen.queryByDisplayValue('与房源不符')).toBeNull());
});

it('asks why the next note has to go while the first is still being deleted', async () => {
  const office = await openList();
  const deleted = async () => (await office.asked(APIS.deleteRoomNote)).map(({ body }) => body);
  const write = async (reason: string) => {
    const box = await screen.findByPlaceholderText('请输入原因');
    expect(box).toHaveDisplayValue('');
    await user.type(box, reason);
  };
  // Keeps the first delete unanswered until the second dialog has been filled in.
  await office.force({ path: APIS.deleteRoomNote, isHeld: true });
  await deletesNote();
  await write('与房源不符');
  await press('确定');
  await waitFor(async () => expect(await deleted()).toHaveLength(1));
  await screen.findByRole('progressbar', { name: '加载中' });
  // Back and then cancel get out of the first dialog while its delete is still under way.
  await act(async () => pressBackKey());
  await press('取消');

  await deletesNote(1);
  await write('与房源不符');
  // The late answer belongs to the first note. It must neither close the second dialog nor empty
  // its box.
  await office.release();
  expect(await screen.findByDisplayValue('与房源不符')).toBeOnTheScreen();
  await press('确定');
  await waitFor(() => expect(screen.queryByDisplayValue('与房源不符')).toBeNull());
  // Both reasons are the same, so only the ids show that the second dialog deleted its own note.
  const [first, second] = (await deleted()) as { roomNoteId: string }[];
  expect(second.roomNoteId).not.toBe(first.roomNoteId);
});

it('lets an ordinary broker delete his own note only, after which he may write another', async () => {
  const office = await openList('13800000004');
  await screen.findByText('修改笔记');
  await press('按时间');
  // Twelve notes are listed, but an ordinary broker gets a single delete button, the one on his
  // own.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '删除笔记' })).toHaveLength(1));
  await pressFirst('删除笔记');
  await screen.findByText('你确定删除这个笔记吗？');
  await press('确定');
  expect(await screen.findByText('添加笔记')).toBeOnTheScreen();
  // Deleting his own note has a separate address and asks for no reason. toEqual would fail if one
  // were sent.
  expect((await office.asked(APIS.deleteRoomNoteOfSelf))[0].body).toEqual({
    roomNoteId: '1000031004',
    leaseTypeEnum: 'RENT',
  });
});

it('opens no form for a note that a leader has deleted meanwhile', async () => {
  const office = await openList('13800000004');
  await screen.findByText('修改笔记');
  await office.force({ path: APIS.selectRoomNoteCollect, result: null });
  // Forced for several requests, so the answer still holds when the list asks again.
  await office.force({ path: APIS.checkHavingRoomNote, result: false, times: 5 });
  await press('修改笔记');
  expect(await screen.findByText('该笔记已被删除')).toBeOnTheScreen();
  // Back on the list, the offer to add a note shows that the list has learned of the deletion from
  // the form's failed load.
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('添加笔记')).toBeOnTheScreen();
});
