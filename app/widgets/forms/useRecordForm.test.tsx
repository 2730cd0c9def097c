/*
 * Types into a form, ends the session with `logOut`, opens the form again and looks at what has
 * come back. Each test has its own way to open its form: it shows the settings screen first and
 * pushes the form from there, with the same parameters when the same record is meant. The middle
 * test also has a save whose answer gets lost before the session ends.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { goBack, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

const BOX = '请填写驳回内容';

async function openForm({ orderId = '600001', as = '13800000001' } = {}) {
  await showScreen('Setting', { as });
  await act(async () => push('Invalid', { orderId }));
  return screen.findByPlaceholderText(BOX);
}

/**
 * Waits until the box is gone, or else the next search could find the box of the session that has
 * just ended.
 */
async function endSession() {
  await act(() => logOut());
  await waitFor(() => expect(screen.queryByPlaceholderText(BOX)).toBeNull());
}

it('restores a form after the session has ended: for its writer and the same record, until he drops it', async () => {
  await userEvent.type(await openForm(), '客户是空号');
  await endSession();
  expect(await openForm({ as: '13800000004' })).toHaveDisplayValue('');
  await endSession();
  expect(await openForm({ orderId: '600002' })).toHaveDisplayValue('');
  await endSession();

  await openForm();
  // Waits for the text itself, since the box may be there before its text is back.
  expect(await screen.findByDisplayValue('客户是空号')).toBeOnTheScreen();
  await endSession();
  // Coming back once doesn't use the text up: it outlasts a second end of the session, though
  // nothing was typed in between.
  await openForm();
  expect(await screen.findByDisplayValue('客户是空号')).toBeOnTheScreen();

  await act(async () => goBack());
  await screen.findByText(/离开将会丢失/);
  await userEvent.press(screen.getAllByText('确定').at(-1)!);
  await waitFor(() => expect(screen.queryByPlaceholderText(BOX)).toBeNull());
  expect(await openForm()).toHaveDisplayValue('');
});

it('asks nothing about a save that the end of the session has cut off if the record has all of it', async () => {
  // Serves both sessions, so that the second one meets what the first one has stored.
  const office = practiceOffice();
  const openCustomer = async () => {
    await showScreen('Setting', { office });
    await act(async () => push('AddAndModifyCustomer', { orderId: '600001' }));
    return screen.findByPlaceholderText('输入客户姓名');
  };
  const name = await openCustomer();
  await office.force({ path: '/security/order/order/updateOrder', isLost: true });
  await userEvent.clear(name);
  await userEvent.type(name, '唐满');
  await userEvent.press(screen.getByText('保存'));
  await screen.findByText(/内容可能已经保存/);
  await act(() => logOut());

  const again = await openCustomer();
  expect(again).toHaveDisplayValue('唐满');
  // `type` adds to what is there. That makes 唐满堂, a new change to save.
  await userEvent.type(again, '堂');
  await userEvent.press(screen.getByText('保存'));
  // Nothing here answers a question, so one that stood before the save would keep this text from
  // appearing.
  await screen.findByText('修改成功');
});

it('restores even a field that the empty form lacks', async () => {
  const openContract = async () => {
    await showScreen('Setting');
    const roomKivDetail = { roomId: '101009', roomNo: 'SB101009' };
    await act(async () => push('CommissionForm', { roomKivDetail, pageType: 'ADD' }));
    return screen.findByLabelText('委卖价格');
  };
  await userEvent.type(await openContract(), '333');
  await act(() => logOut());
  await openContract();
  expect(await screen.findByDisplayValue('333')).toBeOnTheScreen();
});
