/*
 * Tests the form for a key to a house: what survives when the session ends, how a masked remark is
 * typed over, which ways of leaving are tracked as cancelling, and what happens if the form is
 * reopened during a save. The tests drive whole screens, and showScreen returns an office that
 * records requests and can force or hold back their answers.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { showScreen } from '../../testing/showScreen';

const house = { roomId: '100009', roomNo: 'ZL100009', roomTypeEnum: 'RENT', pageType: 'add' } as const;

it('asks for a door code again after the session has ended, and restores nothing beside it', async () => {
  await showScreen('AddKey', { params: house });
  await userEvent.press(screen.getByText('密码钥匙'));
  await userEvent.type(screen.getByLabelText('钥匙备注'), '0815');
  await act(() => logOut());
  // Waits until the form is gone, so that the next lookup can't find the old box.
  await waitFor(() => expect(screen.queryByLabelText('钥匙备注')).toBeNull());

  await showScreen('AddKey', { params: house });
  const told = '上次填写的证件号码、密码或钥匙信息没有保留，请重新填写';
  expect(await screen.findByText(told)).toBeOnTheScreen();
  // The choice of 密码钥匙 is gone along with the code: the form is back on the physical key with an
  // empty remark.
  expect(screen.getByRole('radio', { name: '实体钥匙' })).toBeChecked();
  expect(screen.getByLabelText('钥匙备注')).toHaveDisplayValue('');
});

it('doesn’t claim to have restored anything when only a new door code was lost', async () => {
  const key = { keyTypeEnum: 'PASSWORD', keyRemark: '1111' } as const;
  const { roomId, roomNo, roomTypeEnum } = house;
  const params = { ...house, ...key, pageType: 'edit' };
  const office = await showScreen('Setting');
  // Saves the key beforehand, so the form opens on a stored code of 1111. The 22 typed afterwards
  // is the only change that can be lost.
  await post(APIS.addKey, { roomId, roomNo, roomTypeEnum, ...key });
  await act(async () => push('AddKey', params as never));
  await userEvent.type(screen.getByLabelText('钥匙备注'), '22');
  await act(() => logOut());
  await waitFor(() => expect(screen.queryByLabelText('钥匙备注')).toBeNull());

  await showScreen('AddKey', { params, office });
  await screen.findByDisplayValue('1111');
  await userEvent.type(screen.getByLabelText('钥匙备注'), '3');
  // The stored 1111 has been awaited above, so the form is surely there when the message is found
  // missing.
  expect(screen.queryByText('已恢复上次未保存的内容')).toBeNull();
});

it('replaces a masked remark by what is typed', async () => {
  await showScreen('AddKey', {
    params: { ...house, pageType: 'edit', keyTypeEnum: 'PASSWORD', keyRemark: '**' } as never,
  });
  const box = await screen.findByLabelText('钥匙备注');
  // The mask is a placeholder and not the value. Otherwise typing would append to it and give
  // **0815#.
  expect(box.props.placeholder).toBe('**');
  await userEvent.type(box, '0815#');
  expect(box).toHaveDisplayValue('0815#');
});

// Leaves the form twice, with page type add by a swipe and edit by the arrow, so the tracked names
// 新增钥匙 and 编辑钥匙 tell which of the two was counted.
it('counts as cancelled after the back arrow, but not after a swipe', async () => {
  // Nothing has been typed for this house before.
  const other = { ...house, roomId: '100010' };
  const office = await showScreen('Setting');
  await act(() => push('AddKey', other));
  await screen.findByText('提交');
  // A swipe can't be made here, so its event is fired by hand on the last element that listens for
  // it, the screen on top.
  const form = screen.root!.queryAll(({ props }) => !!props.onDismissed).at(-1)!;
  await fireEvent(form, 'dismissed', { nativeEvent: { dismissCount: 1 } });
  await waitFor(() => expect(screen.queryByText('提交')).toBeNull());

  await act(() => push('AddKey', { ...other, pageType: 'edit' }));
  await screen.findByText('提交');
  await userEvent.press(screen.getAllByLabelText('返回').at(-1)!);
  const tracked = async () => JSON.stringify(await office.asked(APIS.insertDataBuryingPoint));
  await waitFor(async () => expect(await tracked()).toContain('编辑钥匙'));
  // Comes after the wait for 编辑钥匙. Checked earlier, it could pass merely because nothing had been
  // tracked yet.
  expect(await tracked()).not.toContain('新增钥匙');
});

describe('a key that is still being saved when it is opened again', () => {
  // Submits a key, leaves while the answer is held back, and opens the same form again, which must
  // still show DCFB002. The caller decides when to release the answer; the argument can turn it
  // into a refusal.
  async function openAgain(answer?: object) {
    const office = await showScreen('Setting');
    const open = () => act(async () => push('AddKey', house));
    await open();
    await userEvent.type(await screen.findByLabelText('钥匙备注'), 'DCFB002');
    await office.force({ path: APIS.addKey, isHeld: true, ...answer });
    await userEvent.press(screen.getByText('提交'));
    // Makes sure that the request is under way before the form is left.
    await waitFor(async () => expect(await office.asked(APIS.addKey)).toHaveLength(1));
    await act(async () => pressBackKey());
    await act(async () => goBack());
    await waitFor(() => expect(screen.queryByLabelText('钥匙备注')).toBeNull());
    await open();
    expect(await screen.findByDisplayValue('DCFB002')).toBeOnTheScreen();
    return office;
  }

  it('goes on, and closes once it is saved', async () => {
    const toasts: string[] = [];
    // Listens before the answer is released, or the toast could be missed.
    const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
    const office = await openAgain();
    await office.release();
    await waitFor(() => expect(screen.queryByLabelText('钥匙备注')).toBeNull());
    expect(toasts.at(-1)).toBe('保存成功');
    stop();
  });

  it('covers the form only until it is refused', async () => {
    const office = await openAgain({ status: 'E0001', message: '服务器忙' });
    // The first save is still held, so pressing again brings up the wait with its way out, 不再等待.
    await userEvent.press(screen.getByText('提交'));
    expect(await screen.findByText('不再等待')).toBeOnTheScreen();
    await office.release();
    // The refusal has to be acknowledged first; then the cover must be gone.
    await userEvent.press(await screen.findByText('知道啦'));
    await waitFor(() => expect(screen.queryByText('不再等待')).toBeNull());
  });
});
