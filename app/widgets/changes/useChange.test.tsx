/*
 * Follows changes through real screens while the server's answer is held back: the broker sends
 * one, stops waiting, does something else, and then the answer is released. The tests check what
 * he is told, which screens stay open and how many requests were sent. Toasts are collected in a
 * shared list, which is emptied before each test.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack, navigationRef, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { showScreen } from '../../testing/showScreen';

const CANCEL = '/security/order/order/cancelBandLook';
const DECIDE = '/security/room/room/confirmRoomAppoint';
const refused = { status: 'E0001', message: '带看已开始' };
const STILL_SENDING = '仍在提交，有结果会告诉您';

/**
 * Several screens may be mounted with the same text, so the last match is taken, which belongs to
 * the one on top.
 */
const tap = async (text: string) => userEvent.press((await screen.findAllByText(text)).at(-1)!);
const openNames = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * The overlay has to be up first, as the back key is meant for it and not for the screen below.
 */
async function stopWaiting() {
  await screen.findByRole('progressbar', { name: '加载中' });
  await act(async () => pressBackKey());
}
const toasts: string[] = [];
// Registered once for the whole file, so the list is emptied in place and never replaced.
listen('globalToastShow', ({ text }) => toasts.push(text));
beforeEach(() => void (toasts.length = 0));

/** Cancels a viewing whose answer is held, and stops waiting for it. */
async function cancelViewing(answer: object) {
  const office = await showScreen('CustomerDetails', { params: { orderId: '600014', orderIndex: 1 } });
  await office.force({ path: CANCEL, isHeld: true, ...answer });
  await tap('取消');
  await tap('是');
  // Makes sure the request has been sent before he stops waiting.
  await waitFor(async () => expect(await office.asked(CANCEL)).toHaveLength(1));
  await stopWaiting();
  expect(toasts).toEqual([STILL_SENDING]);
  return office;
}

// A success is told in a toast. A failure needs a notice that he confirms, and a lost answer is
// worded differently from a refusal, as the change may have been stored.
it.each([
  ['was done', {}, undefined],
  ['was refused', refused, ['带看已开始', /^客户.+的带看预约：刚才的提交没有成功。$/]],
  [
    'got no answer',
    { isLost: true },
    ['网络超时(504)', /^客户.+的带看预约：刚才的提交没有收到回复，请核对。$/],
  ],
])('tells a broker who looks at another customer by now that his change %s', async (_, answer, notice) => {
  const office = await cancelViewing(answer);
  await act(async () => push('CustomerDetails', { orderId: '600015', orderIndex: 1 }));
  await office.release();
  if (notice) {
    for (const text of notice) expect(await screen.findByText(text)).toBeOnTheScreen();
    await waitFor(() => expect(screen.queryByText(STILL_SENDING)).toBeNull());
    await tap('知道啦');
  } else await waitFor(() => expect(toasts.at(-1)).toMatch(/^客户.+的带看预约：取消成功$/));
  // A late result must leave the screen he has moved on to open.
  expect(openNames()).toEqual(['CustomerDetails', 'CustomerDetails']);

  // The first customer is loaded again whatever the result. The viewing is still there after a
  // refusal, but gone after a lost answer too.
  await act(async () => goBack());
  if (notice?.[0] === refused.message) expect(await screen.findByText('预约时间')).toBeOnTheScreen();
  else await waitFor(() => expect(screen.queryByText('预约时间')).toBeNull());
});

it('sends a change once, though he taps again before the answer has come', async () => {
  const office = await cancelViewing({});
  // The same act on the same record joins the change under way, without a question or a second
  // request. He is waiting again, so the toast is the plain one, without the customer's name.
  await tap('取消');
  expect(await screen.findByRole('progressbar', { name: '加载中' })).toBeOnTheScreen();
  await office.release();
  await waitFor(() => expect(toasts).toEqual([STILL_SENDING, '取消成功']));
  expect(screen.queryByRole('progressbar', { name: '加载中' })).toBeNull();
  expect(await office.asked(CANCEL)).toHaveLength(1);
});

it.each([refused, { http: 0 }])('tells the next broker nothing (%j)', async (answer) => {
  const office = await cancelViewing(answer);
  await act(() => logOut());
  await showScreen('Setting', { office, as: '13800000004' });
  // Leaves only what is told after the release. The change belongs to the session that sent it, so
  // its result is dropped for another broker.
  toasts.length = 0;
  await office.release();
  expect(toasts).toEqual([]);
  expect(screen.queryByText('知道啦')).toBeNull();
});

it('takes no other decision meanwhile, and closes only its own screen', async () => {
  const house = { roomId: '100013', roomNo: 'ZB100013', leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' };
  const office = await showScreen('Setting');
  await act(async () => push('ReserveLook', { roomKivDetail: house as never }));
  await office.force({ path: DECIDE, isHeld: true });
  await tap('实勘有效');
  await waitFor(async () => expect(await office.asked(DECIDE)).toHaveLength(1));
  await stopWaiting();
  // Another act on the same record is turned down, not queued.
  await tap('无效');
  expect(toasts.at(-1)).toBe('上一项操作仍在提交，请完成后再试');

  // Puts a second screen of the same kind in front, so that closing by name or closing the top one
  // would remove the wrong screen.
  await act(async () => push('ReserveLook', { roomKivDetail: { ...house, roomNo: 'ZB100003' } as never }));
  await office.release();
  await waitFor(() => expect(openNames()).toEqual(['Setting', 'ReserveLook']));
  // The toast names the house of the screen that sent the change, not the one he sees now.
  expect(toasts.at(-1)).toBe('房源ZB100013的实勘：确认成功');
  expect(await office.asked(DECIDE)).toHaveLength(1);
});
