/*
 * Tests what happens when a broker leaves a form by each of the `ways`, by a reset or by a swipe
 * that nothing holds back. A test opens Setting first and puts the form on top, so that there is a
 * screen to return to. Whether the form has closed is then read from the text '退出登录' on Setting.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';

import { listen } from '../../../core/events';
import { pressBackKey } from '../../../core/navigation/hardwareBack';
import { navigate, push, resetTo } from '../../../core/navigation/navigation';
import { showScreen } from '../../../testing/showScreen';

const ways = {
  'the back arrow': () => userEvent.press(screen.getAllByLabelText('返回').at(-1)!),
  'the back key': () => act(async () => pressBackKey()),
  // An iPhone reports the swipe, and slides the screen back in.
  async 'a swipe'() {
    // Native screens are recognised by their `onWillAppear`. The last two are the form and the one
    // below it, in that order from the bottom.
    const [below, form] = screen.root!.queryAll(({ props }) => !!props.onWillAppear).slice(-2);
    await fireEvent(form, 'willDisappear');
    await fireEvent(below, 'willAppear');
    // Reports that the swipe didn't close the form, which is what a held form makes of it. The
    // screens have to change places before this and back after it.
    await fireEvent(form, 'nativeDismissCancelled', { nativeEvent: { dismissCount: 1 } });
    await fireEvent(form, 'willAppear');
  },
  'a screen further down': () => act(async () => navigate('Setting')),
};

async function openForm() {
  await showScreen('Setting');
  await act(async () => push('Gallery', { section: '表单' }));
  // Makes the form a changed one. Without this no question would come.
  await userEvent.type(await screen.findByLabelText('房号'), '1203');
}

it.each(Object.entries(ways))('asks before %s closes a changed form', async (_, leave) => {
  await openForm();
  await leave();
  await userEvent.press(await screen.findByText('取消'));
  expect(screen.getByLabelText('房号')).toHaveDisplayValue('1203');

  // Leaves a second time, since a cancelled question must neither close the form nor keep the next
  // one from being asked.
  await leave();
  await userEvent.press(await screen.findByText('确定'));
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();
  expect(screen.queryByLabelText('房号')).toBeNull();
});

it('names the form if another page lies above it', async () => {
  await showScreen('Setting');
  await act(async () => push('AddAndModifyCustomer'));
  await userEvent.type(await screen.findByPlaceholderText('输入客户姓名'), '王小明');
  await act(async () => push('FeedbackForm'));
  // Closes two pages at once, and the changed form is the lower one. He sees only the feedback
  // page, so the question has to say '新建客户'.
  await act(async () => navigate('Setting'));
  expect(await screen.findByText(/^离开将会丢失“新建客户”中已编辑的内容/)).toBeOnTheScreen();
});

it('lets a swipe close a form that has not been changed, and hears of it', async () => {
  const heard = jest.fn();
  const stop = listen('closeTransfer', heard);
  await showScreen('Setting');
  await act(async () => push('AddAndModifyCustomer'));
  await screen.findByPlaceholderText('输入客户姓名');
  const form = screen.root!.queryAll(({ props }) => !!props.onDismissed).at(-1)!;
  // Otherwise an iPhone would slide it back in.
  expect(form.props.preventNativeDismiss).toBeFalsy();
  // Nothing held the swipe, so the phone has already removed the screen and merely reports it. The
  // listener still has to be called, and only once.
  await fireEvent(form, 'dismissed', { nativeEvent: { dismissCount: 1 } });
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();
  expect(heard).toHaveBeenCalledTimes(1);
  stop();
});

it('asks nothing when the session ends', async () => {
  await openForm();
  await act(async () => resetTo('Login'));
  expect(await screen.findByPlaceholderText('请输入手机号')).toBeOnTheScreen();
});

it('lets him read that a text was too long before it offers to save the rest', async () => {
  await showScreen('Setting');
  await act(async () => push('EditRemark', { remark: '', imUserId: '7' }));
  // These are 13 characters where 10 are allowed, so the last three are cut off.
  await userEvent.type(await screen.findByPlaceholderText('请输入'), '溪山科技的采购负责人王先生');
  await ways['the back key']();
  expect(await screen.findByText('最多10个字，多出的已去掉')).toBeOnTheScreen();
  expect(screen.queryByText('是否保存本次编辑？')).toBeNull();
  // The text fits by now, so nothing delays the question any more.
  await ways['the back key']();
  expect(await screen.findByText('是否保存本次编辑？')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('不保存'));
});

it('lets him read of it, too, if a swipe has taken the focus from the box', async () => {
  await showScreen('Setting');
  await act(async () => push('EditRemark', { remark: '', imUserId: '7' }));
  // Leaves the box, as an iPhone has him do when the swipe begins.
  await userEvent.type(await screen.findByPlaceholderText('请输入'), '溪山科技的采购负责人王先生');
  await ways['a swipe']();
  expect(screen.getByText('最多10个字，多出的已去掉')).toBeOnTheScreen();
  expect(screen.queryByText('是否保存本次编辑？')).toBeNull();
  // The message holds back the question for one swipe only.
  await ways['a swipe']();
  expect(await screen.findByText('是否保存本次编辑？')).toBeOnTheScreen();
});
