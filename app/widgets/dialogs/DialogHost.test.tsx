/*
 * Checks the dialogs, sheets, toasts and the loading overlay by what is drawn and by what the
 * asking code hears. A test renders `DialogHost` or opens a screen with `showScreen`, then asks
 * from plain code such as `confirm` or `globalToast.show`. These calls run inside `act`, so that
 * React has drawn before the next check. Tests that measure time switch to fake timers and must
 * switch back, because later tests wait in real time.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import type { TestInstance } from 'test-renderer';

import { emit } from '../../core/events';
import { isHeldTouch, isStrayTouch } from '../../core/native/touch/doubleTaps';
import { backAt, frontScreen } from '../../core/navigation/frontScreen';
import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { goBack, navigate, push, replaceRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { showScreen } from '../../testing/showScreen';
import { confirm } from './confirm';
import { DialogBox } from './DialogBox';
import { DialogHost } from './DialogHost';
import { LoadingOverlay } from './LoadingOverlay';
import { ActionSheet } from './options/ActionSheet';

/**
 * The nearest parent comes first, so `windowOf` finds the innermost window around an element.
 */
const ancestors = ({ parent }: TestInstance): TestInstance[] =>
  parent ? [parent, ...ancestors(parent)] : [];
/**
 * Gives undefined for something that is drawn outside of any `Modal`.
 */
const windowOf = (shown: TestInstance) => ancestors(shown).find(({ type }) => type === 'Modal');
const pressed = jest.fn();
const tap = (name: string) => userEvent.press(screen.getByRole('button', { name }));

it('asks from any code, also from inside an open dialog', async () => {
  const answers: boolean[] = [];
  const dialog = (visible: boolean) => (
    <>
      <DialogBox visible={visible} buttons={[{ text: '删除', onPress: ask }]} />
      <DialogHost />
    </>
  );
  // The dialog closes in the same moment in which the question opens.
  const ask = () => {
    // `view` is assigned further down, but it is read only at the tap, when the first render is
    // over.
    void confirm({ title: '确定删除？' }).then((answer) => answers.push(answer));
    void view.rerender(dialog(false));
  };
  const view = await render(dialog(true));

  await tap('删除');
  await waitFor(() => expect(screen.queryByText('删除')).toBeNull());
  expect(screen.getByText('确定删除？')).toBeOnTheScreen();
  await tap('确定');
  await waitFor(() => expect(answers).toEqual([true]));
  expect(screen.queryByText('确定删除？')).toBeNull();
});

it('takes no tap at first in a question that comes while he does something else', async () => {
  jest.useFakeTimers();
  await render(<DialogHost />);
  await act(async () => void confirm({ title: '继续填写？', isSudden: true }));
  await act(() => jest.advanceTimersByTime(300));
  // Still held after 300 ms and free after 500 ms in all, so the pause must end between the two.
  expect(isHeldTouch({})).toBe(true);
  await act(() => jest.advanceTimersByTime(200));
  expect(isHeldTouch({})).toBe(false);
  jest.useRealTimers();
  await tap('取消');
  await waitFor(() => expect(screen.queryByText('继续填写？')).toBeNull());
});

// The boolean tells whether Enter presses the button 确定, or 知道了 in the row with a single button.
// The last column holds the props in which the row differs from a plain question.
it.each<[string, boolean, Partial<ComponentProps<typeof DialogBox>>]>([
  ['a question', true, {}],
  ['a message', true, { buttons: [{ text: '知道了', onPress: pressed }], onBack: undefined }],
  ['one that comes while he does something else', false, { isSudden: true }],
  ['a choice of several', false, { isStacked: true }],
  ['one that he must decide', false, { onBack: undefined }],
])('answers %s by Enter in a browser: %j', async (_, isPressed, kind) => {
  // Serves both the backdrop and 取消, so one check at the end covers both wrong ways to answer.
  const onBackdropPress = jest.fn();
  const buttons = [
    { text: '取消', onPress: onBackdropPress },
    { text: '确定', onPress: pressed.mockClear() },
  ];
  // `kind` is spread last, so a row can replace the buttons, or take `onBack` away by setting it
  // to undefined.
  await render(<DialogBox visible {...{ buttons, onBackdropPress }} onBack={() => {}} {...kind} />);
  // The press carries a `key`, as one from the keyboard does. It must not count as a tap beside
  // the box, even where Enter answers nothing.
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }), { key: 'Enter' });
  expect(pressed).toHaveBeenCalledTimes(isPressed ? 1 : 0);
  expect(onBackdropPress).not.toHaveBeenCalled();
});

it('shows one action sheet for a double tap, and calls back once it has gone', async () => {
  await render(<DialogHost />);
  // The check runs inside the callback, so it fails if the sheet is still drawn when the answer
  // comes.
  const choose = jest.fn(() => expect(screen.queryByText('拍照')).toBeNull());
  const dropped = jest.fn();
  const config = { options: ['取消', '拍照', '从相册选择图片'], cancelButtonIndex: 0 };

  // Called only to record a touch, so the result is not used. Both touches have the same place and
  // target, and lie 150 ms apart.
  const touchAt = (time: number) => isStrayTouch({ x: 0, y: 0, time, on: 'button' }, Object.is);
  await act(async () => {
    touchAt(0);
    // Browsers set the global `event` while a handler runs. Here it stands for both calls and is
    // taken away after them, so that later calls don't seem to come from a click.
    Object.assign(globalThis, { event: { type: 'click' } });
    void ActionSheet.showActionSheetWithOptions(config, choose);
    touchAt(150);
    void ActionSheet.showActionSheetWithOptions(config, dropped);
    Object.assign(globalThis, { event: undefined });
  });
  await tap('拍照');
  // The answer is the place in `options`: 拍照 is 1, and the cancel row further down is 0.
  await waitFor(() => expect(choose).toHaveBeenCalledWith(1));
  expect(dropped).not.toHaveBeenCalled();

  await act(async () => void ActionSheet.showActionSheetWithOptions(config, choose));
  await tap('取消');
  await waitFor(() => expect(choose).toHaveBeenLastCalledWith(0));
});

it('asks the next question right after the answer to the last', async () => {
  await render(<DialogHost />);
  const answer = jest.fn();
  await act(async () => void confirm({ title: '取消收藏？' }).then(answer));
  await tap('确定');
  await waitFor(() => expect(answer).toHaveBeenCalledWith(true));
  await act(async () => void confirm({ title: '确定要取消吗？' }).then(answer));
  await tap('取消');
  await waitFor(() => expect(answer).toHaveBeenCalledWith(false));
});

// The first question is removed without an answer: its promise stays open, so the one `true` at
// the end comes from the second question.
it('removes a question when the session ends, and can ask the next broker', async () => {
  const answer = jest.fn();
  await render(<DialogHost />);
  await act(async () => void confirm({ title: '不保存？' }).then(answer));
  await act(() => emit('sessionEnded'));
  expect(screen.queryByText('不保存？')).toBeNull();

  await act(async () => void confirm({ title: '再次登录？' }).then(answer));
  await tap('确定');
  await waitFor(() => expect(answer.mock.calls).toEqual([[true]]));
});

it('hides a question with the screen that asked it, and removes it when that closes', async () => {
  const answer = jest.fn();
  await showScreen('Setting');
  await act(async () => void confirm({ title: '确定删除？' }).then(answer));
  await act(async () => push('Calculator'));
  await waitFor(() => expect(screen.queryByText('确定删除？')).toBeNull());
  // The question was only hidden, so it is back with its screen and its promise can still be
  // answered.
  await act(async () => goBack());
  await tap('确定');
  await waitFor(() => expect(answer).toHaveBeenCalledWith(true));

  // Asked in the same moment in which the form above closes.
  await act(async () => push('FeedbackForm'));
  await act(async () => {
    // The order matters: the form is already closing when the question is asked, so the question
    // must belong to the screen below and not vanish with the form.
    goBack();
    void confirm({ title: '拨打电话？' }).then(answer);
  });
  expect(screen.getByText('拨打电话？')).toBeOnTheScreen();
  // Replacing the screen closes it for good, and its question goes unanswered. The single call of
  // `answer` is still the one from the first question.
  await act(async () => replaceRoute(frontScreen()!, 'Calculator'));
  await waitFor(() => expect(screen.queryByText('拨打电话？')).toBeNull());
  expect(answer).toHaveBeenCalledTimes(1);
});

it('lets a late question wait until the broker is back', async () => {
  await showScreen('Setting');
  const [setting, asked] = [frontScreen(), jest.fn()];
  await act(async () => push('FeedbackForm'));
  const form = frontScreen();
  await act(async () => {
    // The form is in front, so its wait ends at once, while that of the screen below goes on.
    void backAt(setting).then(() => asked('setting'));
    void backAt(form).then(() => asked('form'));
  });
  expect(asked.mock.calls).toEqual([['form']]);
  await act(async () => {
    // The form is covered when it is asked for, and then closed by the way back to `Setting`. Its
    // second wait therefore never ends, and only the older one for `Setting` does.
    push('Calculator');
    void backAt(form).then(() => asked('form'));
    navigate('Setting');
  });
  expect(asked.mock.calls).toEqual([['form'], ['setting']]);
});

it('closes a question whose window is still opening with the back key, and not the screen below', async () => {
  const answer = jest.fn();
  // Returns true, as a handler does that has used up the back key. If the question missed the key,
  // this mock would show it.
  const leave = jest.fn(() => true);
  function Screen() {
    useHardwareBack(leave);
    return null;
  }
  await render(
    <>
      <Screen />
      <DialogHost />
    </>,
  );
  await act(async () => void confirm({ title: '确定删除？' }).then(answer));
  // Sent as the key event of the phone and not as `requestClose`, which only a window that is
  // already open would receive.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(answer).toHaveBeenCalledWith(false));
  expect(leave).not.toHaveBeenCalled();
});

it('shows the latest toast in the window that is in front, and reports each that has gone', async () => {
  const gone = jest.fn();
  const app = (hasDialog: boolean) => (
    <>
      <DialogBox visible={hasDialog} />
      <DialogHost />
    </>
  );
  const { rerender } = await render(app(false));
  await act(() => globalToast.show('保存成功', 5000, gone));
  await act(() => globalToast.show('网络异常', 60_000));
  // A remark gives way to the toast that is showing: it is neither drawn nor read out. The second
  // toast did replace the first, which is why `gone` was called.
  await act(() => globalToast.remark('共9条数据'));
  expect(screen.getByRole('alert')).toHaveTextContent('网络异常');
  expect(screen.queryByText('保存成功')).toBeNull();
  expect(gone).toHaveBeenCalledTimes(1);
  const heard = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  expect(heard.map(([text]) => text)).toEqual(['保存成功', '网络异常']);

  await rerender(app(true));
  // The same toast has moved into the window of the dialog, where it isn't covered.
  expect(windowOf(screen.getByRole('alert'))).toBeTruthy();
  await act(() => globalToast.show('保存成功', 0));
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
});

it('leaves a toast its whole time, however late it is drawn', async () => {
  // Microtasks stay real, so that work queued in them still runs while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  await render(<DialogHost />);
  // React draws at the end of an `act`.
  await act(async () => {
    globalToast.show('保存成功');
    // The first 5000 ms pass before the toast is drawn and don't count. Only the next 5000 ms,
    // after drawing, use up its time.
    jest.advanceTimersByTime(5000);
  });
  expect(screen.getByText('保存成功')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('保存成功')).toBeNull();
  jest.useRealTimers();
});

it('removes a hint together with its screen, but no other toast', async () => {
  await showScreen('Setting');
  // Sent as an event in order to set a long duration. With 60 seconds left, only the change of
  // screen can have removed the hint.
  await act(() => emit('globalToastShow', { text: '共9条数据', isRemark: true, duration: 60_000 }));
  expect(screen.getByRole('alert')).toHaveTextContent('共9条数据');
  await act(() => navigate('Calculator'));
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());

  await act(() => globalToast.show('保存成功', 60_000));
  await act(() => navigate('Setting'));
  expect(screen.getByRole('alert')).toHaveTextContent('保存成功');
});

it('covers the app and its open dialog while it is loading, and can be cancelled', async () => {
  const cancel = jest.fn();
  // `visible` is changed by the test alone. `onCancel` doesn't hide the overlay, so the same one
  // can be cancelled three times.
  const app = (visible: boolean, isSent = false) => (
    <>
      <DialogBox visible />
      <LoadingOverlay visible={visible} text="正在上传" isSent={isSent} onCancel={cancel} />
      <DialogHost />
    </>
  );
  const { rerender } = await render(app(false));
  await rerender(app(true));
  const spinner = screen.getByRole('progressbar', { name: '正在上传' });
  // A phone gives the back key to the dialog below.
  await fireEvent(windowOf(spinner)!, 'requestClose');
  expect(cancel).toHaveBeenCalledTimes(1);
  await userEvent.press(await screen.findByText('取消'));
  expect(cancel).toHaveBeenCalledTimes(2);
  // The way out stays mounted and remembers that its 2000 ms are over. Only its label changes,
  // from 取消 to 不再等待.
  await rerender(app(true, true));
  // At once, since he has waited long enough already.
  await userEvent.press(screen.getByText('不再等待'));
  expect(cancel).toHaveBeenCalledTimes(3);
  await rerender(app(false));
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('keeps a toast that ran out behind another app until the broker has had time to read it', async () => {
  jest.useFakeTimers();
  // Plays the phone: it calls the listeners registered so far, so it works only after the render.
  const turnApp = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear(state));
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await render(<DialogHost />);
  await act(async () => globalToast.show('该客户已被领取'));
  turnApp('background');
  await wait(60_000);
  // The toast's own time ran out long ago. From here it gets a new, short one, which ends between
  // 1900 and 2300 ms after the return.
  turnApp('active');
  await wait(1900);
  expect(screen.getByText('该客户已被领取')).toBeOnTheScreen();
  await wait(400);
  expect(screen.queryByText('该客户已被领取')).toBeNull();
  jest.useRealTimers();
});
