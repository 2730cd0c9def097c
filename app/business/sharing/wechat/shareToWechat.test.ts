/*
 * Runs `shareToWechat` against a fake native module whose answers each test sets by method name in
 * `answers`. What the broker would read is caught from the event `globalToastShow`, and what
 * WeChat would get from the last call of `execute`. The first tests check answers and their
 * outcomes. The last two play with the state of the app, since a share has to wait until the app
 * is in front, and waits for an answer only for a limited time once the broker is back.
 */
import { AppState, NativeModules } from 'react-native';

import { listen } from '../../../core/events';

type Call = { method: string; param?: object };
type Answer = { success: boolean; result?: boolean; isCancelled?: boolean };

// A native module that does what docs/release.md asks of it, and no more.
let answers: Record<string, Answer | undefined>;
/**
 * A method without an entry in `answers` never calls back. That is how a silent WeChat is played.
 */
const execute = jest.fn(({ method }: Call, callback: (answer: Answer) => void) => {
  const answer = answers[method];
  if (answer) callback(answer);
});
// Has to stand before the `requireActual` below. An `import` of `shareToWechat` would be hoisted
// above this line and load its modules before the fake is there.
NativeModules.WechatHelper = { execute };
const { shareToWechat } = jest.requireActual<typeof import('./shareToWechat')>('./shareToWechat');

const picture = { imageUrl: 'https://office.test/poster.jpg' };
const toast = jest.fn();
listen('globalToastShow', ({ text }) => toast(text));

// WeChat is installed unless a test says otherwise, and no share gets an answer until the test
// adds one.
beforeEach(() => {
  answers = { isWechatInstalled: { success: true, result: true } };
  toast.mockClear();
});

// Closing WeChat's window counts as `failed` like a refusal, but the broker did that himself and
// gets no message.
it.each([
  ['has sent it', { success: true }, 'sent', []],
  ['refuses it', { success: false }, 'failed', [['分享失败']]],
  ['was closed by the broker', { success: false, isCancelled: true }, 'failed', []],
])('hears that WeChat %s', async (_, answer, outcome, told) => {
  answers.shareToSession = answer;
  expect(await shareToWechat('friend', picture)).toBe(outcome);
  expect(toast.mock.calls).toEqual(told);
  // `scene: 0` isn't part of the picture; the way to a friend adds it.
  expect(execute.mock.lastCall?.[0]).toEqual({
    seq: 1,
    method: 'shareToSession',
    param: { ...picture, scene: 0 },
  });
});

it('shares nothing without WeChat', async () => {
  answers.isWechatInstalled = { success: true, result: false };
  expect(await shareToWechat('moments', picture)).toBe('noWechat');
  expect(toast).toHaveBeenCalledWith('没有安装微信软件，请您安装微信之后再试');
  // The question whether WeChat is installed is still the last call, so no share followed it.
  expect(execute.mock.lastCall?.[0].method).toBe('isWechatInstalled');
});

it('waits for a broker in another app, since an Android opens nothing from there', async () => {
  answers.shareToSession = { success: true };
  AppState.currentState = 'background';
  const watching = jest.spyOn(AppState, 'addEventListener');
  const handedOver = jest.fn();
  const outcome = shareToWechat('friend', async () => picture, handedOver);
  // Lets the pending promises run, so that the picture is made and the share has come as far as it
  // can in the background. Without this, the next check would pass before anything had happened.
  await new Promise(setImmediate);
  expect(handedOver).not.toHaveBeenCalled();

  AppState.currentState = 'active';
  // The listener is called by hand, because setting `currentState` on the mock tells nobody. The
  // last call of `addEventListener` holds the event's name and then the listener.
  watching.mock.lastCall![1]('active');
  expect(await outcome).toBe('sent');
  expect(handedOver).toHaveBeenCalledTimes(1);
});

it('waits no longer than until the broker is back if WeChat never answers', async () => {
  const watching = jest.spyOn(AppState, 'addEventListener');
  let outcome;
  // The promise resolves through `onHandOver`, so the test goes on only when the content is handed
  // over. `outcome` is still pending then, as `shareToTimeline` has no answer.
  await new Promise<void>((handedOver) => {
    outcome = shareToWechat('moments', picture, handedOver);
  });
  const turn = watching.mock.lastCall![1];

  // The timers are faked before the broker leaves and returns, so that what his return schedules
  // can be run at once. The real ones are back before the outcome is awaited.
  jest.useFakeTimers();
  turn('background');
  turn('active');
  jest.runAllTimers();
  jest.useRealTimers();
  expect(await outcome).toBe('unreported');
});
