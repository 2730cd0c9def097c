/*
 * Tests the settings screen against a practice office, which answers the requests, and a practice
 * phone, which answers the native calls. The tests tap as a user would, then check what the screen
 * shows and, where it matters, what the office was asked. `force` sets the answer for a path,
 * `isHeld` keeps it back until `release`, and `asked` lists the requests made to a path.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { listen } from '../../core/events';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

const CHANGE = '/security/order/order/changeOrderTakeStatus';
/**
 * Searches anew at each call, so no test holds on to an element from an earlier rendering.
 */
const orderSwitch = () => screen.findByRole('switch', { name: '接收平台分客' });
/**
 * The query throws while the switch stands the other way, and `waitFor` repeats it until it
 * matches or time runs out.
 */
const isOn = (checked: boolean) =>
  waitFor(() => expect(screen.getByRole('switch', { name: '接收平台分客', checked })).toBeOnTheScreen());

it('switches the platform’s customers off and on, but not when refused', async () => {
  const office = await showScreen('Setting');
  await orderSwitch();
  await isOn(true);

  await office.force({ path: CHANGE, status: 'E0001', message: '本月不可更改' });
  await userEvent.press(await orderSwitch());
  expect(await screen.findByText('本月不可更改')).toBeOnTheScreen();
  await isOn(true);

  // While the answer is held, the switch must already show the new position, and a second tap
  // falls into the time of waiting.
  await office.force({ path: CHANGE, isHeld: true });
  await userEvent.press(await orderSwitch());
  await isOn(false);
  await userEvent.press(await orderSwitch());
  await office.release();
  // The refused request and the held one make two. The tap made during the wait must not have
  // added a third by now.
  expect(await office.asked(CHANGE)).toHaveLength(2);
});

it('does what he wants also if he taps before it knows how the switch stands', async () => {
  const office = practiceOffice();
  await office.act('openOrderTaking', { phone: '13800000001', status: false });
  // The office has the switch off, but its answer is held, so the screen can't know this when it
  // is tapped.
  await office.force({ path: '/security/order/order/getOrderTakeDetail', isHeld: true });
  await showScreen('Setting', { office });
  await userEvent.press(await orderSwitch());
  await office.release();
  // The first request has to carry the opposite of the office's `false`, although the tap came
  // before that was known.
  await waitFor(async () => expect((await office.asked(CHANGE))[0].body).toEqual({ status: true }));
  await isOn(true);
});

it('sends a broker without a record to the office, and starts with the status that the office has set', async () => {
  const office = await showScreen('Setting', { as: '13800000004' });
  await userEvent.press(await orderSwitch());
  expect(await screen.findByText('首次接单请联系运营进行操作')).toBeOnTheScreen();
  expect(await office.asked(CHANGE)).toHaveLength(0);

  await office.act('openOrderTaking', { phone: '13800000004', status: false });
  // This tap sends `false`, the status that the office has set, and not its opposite. Only the
  // next one turns the switch on.
  await userEvent.press(await orderSwitch());
  await waitFor(async () => expect((await office.asked(CHANGE))[0].body).toEqual({ status: false }));
  await userEvent.press(await orderSwitch());
  await isOn(true);
});

it('remembers that a broker wants no personal recommendations', async () => {
  const wish = () => screen.findByRole('switch', { name: '个性化推荐' });
  await showScreen('Setting');
  expect(await wish()).toBeChecked();
  await userEvent.press(await wish());
  // The screen is taken down and shown again, so the wish can't come from the state of the old
  // component.
  await screen.unmount();

  await showScreen('Setting');
  await waitFor(async () => expect(await wish()).not.toBeChecked());
});

it('says that the cache is cleared only when it is', async () => {
  practicePhone.answer('getAppCacheSize', 12.3);
  practicePhone.answer('clearAppCache', new Error('存储空间不可用'));
  await showScreen('Setting');

  await userEvent.press(await screen.findByText('12.3M'));
  expect(await screen.findByText('存储空间不可用')).toBeOnTheScreen();
  // A failed clearing must leave the old size in place.
  expect(screen.getByText('12.3M')).toBeOnTheScreen();

  practicePhone.answer('clearAppCache', undefined);
  await userEvent.press(screen.getByText('清除缓存'));
  expect(await screen.findByText('清除缓存成功')).toBeOnTheScreen();
  // The test never changes the phone's answer of 12.3, so the 0 is what the screen itself enters
  // after clearing.
  expect(screen.getByText('0M')).toBeOnTheScreen();
});

it.each([
  ['退出登录', '取消', '确认'],
  ['删除账号', '不删除', '确定删除'],
])('ends the session with "%s" only after a yes', async (row, no, yes) => {
  const ended = jest.fn();
  const stop = listen('Logout', ended);
  await showScreen('Setting');

  await userEvent.press(await screen.findByText(row));
  await userEvent.press(await screen.findByText(no));
  // The first dialog must be gone before the row is tapped again, or the second search could find
  // its buttons.
  await waitFor(() => expect(screen.queryByText(no)).toBeNull());
  expect(ended).not.toHaveBeenCalled();

  await userEvent.press(screen.getByText(row));
  await userEvent.press(await screen.findByText(yes));
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(1));
  stop();
});
