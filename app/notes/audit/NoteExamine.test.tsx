/*
 * Takes the audit screen from opening to verdict against a test office whose answers can be forced
 * and whose requests can be read back. Both tests push the screen on top of the settings screen,
 * so a return to that route proves that it has closed. The first follows a failed load, a pass and
 * a verdict that comes too late, the second a refusal that navigation interrupts.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { navigate, navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

/** A note about a shop for sale. */
const params = { roomId: '101226', roomNoteId: '1012261011' };
const user = userEvent.setup();
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const isClosed = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Setting'));

it('decides on a note once it is there, and tells the detail of its own lease', async () => {
  const office = await showScreen('Setting');
  const changed = jest.fn();
  // The note is about a house for sale, so the sale event has to fire, and just once for one
  // verdict.
  const stop = listen('saleRoomDetailRefresh', changed);
  const open = () => act(async () => push('NoteExamine', params));

  await office.force({ path: APIS.selectRoomNoteCollect, http: 500 });
  await open();
  await screen.findByText('重新加载');
  expect(screen.queryByText('通过')).toBeNull();
  await press('重新加载');
  expect(await screen.findByText('商铺亮点')).toBeOnTheScreen();
  expect(screen.getByText('投资分析：')).toBeOnTheScreen();

  // A reason that was typed and cancelled must not be sent with another decision.
  await press('不通过');
  await user.type(await screen.findByPlaceholderText('请填写审核不通过原因'), '不清楚');
  await press('取消');
  await press('通过');
  await isClosed();
  const [{ body }] = await office.asked(APIS.auditRoomNote);
  expect(body).toMatchObject({ roomNoteId: params.roomNoteId, roomNoteStatusEnum: 'PASS' });
  expect(body).not.toHaveProperty('rejectReason');
  expect(changed).toHaveBeenCalledTimes(1);
  stop();

  // The note now has its verdict. Refusing stops at the loaded status, while passing still sends,
  // learns that it is too late and closes the screen.
  await open();
  await press('不通过');
  expect(await screen.findByText('该房源笔记已经被审核')).toBeOnTheScreen();
  await press('通过');
  expect(await screen.findByText('该笔记已被审核或修改')).toBeOnTheScreen();
  await isClosed();
});

it('asks before a tapped notification closes the note with a typed reason, but not once that is sent', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('NoteExamine', params));
  await press('不通过');
  const reason = await screen.findByPlaceholderText('请填写审核不通过原因');
  await user.type(reason, '照片不清楚');
  await act(async () => navigate('Setting'));
  await screen.findByText(/^离开将会丢失/);
  await press('取消');
  await waitFor(() => expect(screen.queryByText(/^离开将会丢失/)).toBeNull());
  expect(reason).toHaveDisplayValue('照片不清楚');

  // This time the screen closes without a question, because the reason has been sent and can't be
  // lost.
  await press('确定');
  await isClosed();
  expect((await office.asked(APIS.auditRoomNote))[0].body).toMatchObject({ rejectReason: '照片不清楚' });
});
