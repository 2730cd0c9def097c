/*
 * Checks the follow-up screens of a house and of a shared office: writing, saving, filtering and
 * sharing recordings. The tests force, hold or lose single answers of the practice office, act as
 * a broker would, and then look at the screen or at the requests that were sent. Several of them
 * are about what happens to the written text when saving doesn't go smoothly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { navigationRef, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { showScreen } from '../../testing/showScreen';

// Its follow-ups have a call that the signed-in broker has recorded.
const house = { roomId: '100042', roomNo: 'ZB100042', expandId: '1001' };

it('keeps what was written until it is saved, then shows it', async () => {
  const office = await showScreen('houseFollow', { params: house });
  const box = screen.getByPlaceholderText(/请勿填写/);
  const save = () => userEvent.press(screen.getByRole('button', { name: '跟进' }));
  // The box is still empty, so a hint appears.
  await save();
  expect(await screen.findByText('请输入跟进')).toBeOnTheScreen();

  // The emoji doesn't stay in the box: the text expected further down ends before it.
  await userEvent.type(box, '业主在家🎉');
  await office.force({ path: APIS.saveRoomFollowInfo, status: 'E0001', message: '内容含敏感信息' });
  await save();
  expect(await screen.findByText('内容含敏感信息')).toBeOnTheScreen();
  // A result of false carries no error status, yet it has to count as a failure.
  await office.force({ path: APIS.saveRoomFollowInfo, result: false });
  await save();
  expect(await screen.findByText('保存失败')).toBeOnTheScreen();
  // The same text has survived both failures.
  expect(box).toHaveDisplayValue('业主在家');

  // The forced answers no longer apply, so this attempt succeeds and empties the box.
  await save();
  expect(await screen.findByText('保存成功')).toBeOnTheScreen();
  expect(box).toHaveDisplayValue('');
  expect(await screen.findByText('业主在家')).toBeOnTheScreen();
  expect(screen.getAllByText(/\(拓房人\)/).length).toBeGreaterThan(0);
});

it('empties the box when the answer comes after the broker has stopped waiting', async () => {
  const office = await showScreen('houseFollow', { params: house });
  const box = screen.getByPlaceholderText(/请勿填写/);
  const save = () => userEvent.press(screen.getByRole('button', { name: '跟进' }));
  await userEvent.type(box, '业主在家');
  // Holds the answer back until release is called, which leaves time to stop waiting and to move
  // on to another screen.
  await office.force({ path: APIS.saveRoomFollowInfo, isHeld: true });
  await save();
  // The back key ends the waiting but not the request, so the text has to stay until the outcome
  // is known.
  await act(async () => pressBackKey());
  expect(await screen.findByText(/仍在提交/)).toBeOnTheScreen();
  expect(box).toHaveDisplayValue('业主在家');
  // Pressing again while the first request is still open must not save the text twice; the count
  // at the end of this part proves it.
  await save();
  // Another screen now covers this one, so the message has to name the house it is about.
  await act(() => push('Setting'));
  await office.release();
  // By now he may be reading about something that is followed up, too.
  expect(await screen.findByText('跟进（ZB100042）：保存成功')).toBeOnTheScreen();
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(box).toHaveDisplayValue(''));
  expect(await office.asked(APIS.saveRoomFollowInfo)).toHaveLength(1);

  // The next one is a new follow-up, so nothing asks whether the last one was saved.
  await userEvent.type(box, '已约看房');
  await save();
  expect(await screen.findByText('已约看房')).toBeOnTheScreen();
});

it('restores the input after the session has ended', async () => {
  await showScreen('houseFollow', { params: house });
  await userEvent.type(screen.getByPlaceholderText(/请勿填写/), '业主周末在家');
  // Logging out removes the screen together with its state. The draft must therefore be kept
  // elsewhere and be found again for the same house.
  await act(() => logOut());
  await waitFor(() => expect(screen.queryByPlaceholderText(/请勿填写/)).toBeNull());
  await showScreen('houseFollow', { params: house });
  expect(await screen.findByDisplayValue('业主周末在家')).toBeOnTheScreen();
});

// The second choice must not reset the first, so the last request has to carry both. The numbers
// of the paging arrive as strings.
it('asks for recordings only, and by whom', async () => {
  const office = await showScreen('ShareFollow', { params: { shareRoomId: '8011' } });
  await userEvent.press(screen.getByRole('tab', { name: '录音跟进' }));
  await userEvent.press(screen.getByRole('button', { name: /跟进人/ }));
  await userEvent.press(await screen.findByRole('radio', { name: '品质' }));
  expect(await screen.findByText('暂无跟进信息')).toBeOnTheScreen();
  expect(await office.lastQuery(APIS.pageShareRoomFollow)).toEqual({
    shareRoomId: '8011',
    followInfoEnum: 'FOLLOW_AUDIO',
    positionName: '品质',
    pageSize: '20',
    currentPage: '1',
  });
});

it('turns the sharing of a recording back when the server refuses it, but not when only the answer is lost', async () => {
  const office = await showScreen('houseFollow', { params: house });
  // Finds the first switch anew for each press, as the list may have been rendered again in
  // between.
  const sharing = async () => (await screen.findAllByRole('switch', { name: '共享录音' }))[0];
  const shared = () => screen.queryAllByRole('switch', { name: '共享录音', checked: true }).length;
  await sharing();
  // The number of switches that are on is compared, so the test needn't know how the first one
  // starts.
  const before = shared();
  await office.force({ path: APIS.changeShareAudio, status: 'E0001', message: '录音已归档' });
  await userEvent.press(await sharing());
  expect(await screen.findByText('录音已归档')).toBeOnTheScreen();
  expect(shared()).toBe(before);

  // Here the change does reach the server and only its answer is missing, so the switch has to
  // keep its new position.
  await office.force({ path: APIS.changeShareAudio, isLost: true });
  const lists = async () => (await office.asked(APIS.pageRoomFollowInfo)).length;
  const loaded = await lists();
  await userEvent.press(await sharing());
  // It looks, and then reloads the list.
  await waitFor(async () => expect(await lists()).toBe(loaded + 2));
  expect(screen.queryByText(/网络/)).toBeNull();
  // One more or one fewer is right, depending on whether the switch was on before.
  expect(Math.abs(shared() - before)).toBe(1);
});
