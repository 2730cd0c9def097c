/*
 * Runs a detail page in the "Gallery" screen against a practice office whose answers are forced
 * path by path. The first test goes through failures that leave no record, the second through
 * failures beside or after a loaded one. `toasts` is shared by the whole file and isn't emptied,
 * so the exact comparisons in the second test also need the first one to show no toast.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../../core/events';
import { moveClock } from '../../../testing/moveClock';
import { practiceOffice } from '../../../testing/practiceOffice';
import { showScreen } from '../../../testing/showScreen';

const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));

it('shows why there is no record, and loads it again', async () => {
  const office = practiceOffice();
  await office.force({ path: '/samples/building', http: 0 });
  await showScreen('Gallery', { office, params: { section: '详情' } });
  // Forced before the retry is pressed, so that the retry meets a second failure with its own
  // reason. The next retry gets the record.
  await office.force({ path: '/samples/building', status: 'E0001', message: '房源已下架' });
  await userEvent.press(await screen.findByText('重新加载'));
  expect(await screen.findByText('房源已下架')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('重新加载'));
  expect(await screen.findByText('基础信息')).toBeOnTheScreen();
});

it('shows the page while sections load, fail or are empty', async () => {
  const office = practiceOffice();
  await office.force({ path: '/samples/none', status: 'E0001' });
  await showScreen('Gallery', { office, params: { section: '详情' } });
  expect(await screen.findByText('很不幸，您探索了一个未知领域')).toBeOnTheScreen();
  expect(screen.getByLabelText('加载中')).toBeOnTheScreen();
  expect(screen.queryByText('暂无跟进信息')).toBeNull();

  const [, follows] = screen.getAllByText('重新加载');
  await userEvent.press(follows);
  expect(await screen.findByText('暂无跟进信息')).toBeOnTheScreen();

  // One failure is for the pull, the other for the automatic reload a minute later. That one
  // brings the same message, so it must add no toast.
  await office.force({ path: '/samples/building', status: 'E0001', message: '房源已下架', times: 2 });
  const [control] = screen.container.queryAll(({ type }) => type === 'RCTRefreshControl');
  await fireEvent(control, 'refresh');
  await waitFor(() => expect(toasts).toEqual(['房源已下架']));
  expect(screen.getByText('基础信息')).toBeOnTheScreen();

  // It tries again by itself, and says only what is new.
  const asked = (await office.asked('/samples/building')).length;
  await act(async () => moveClock(new Date(Date.now() + 60_000)));
  await waitFor(async () => expect(await office.asked('/samples/building')).toHaveLength(asked + 1));
  await office.force({ path: '/samples/building', status: 'E0001', message: '房源已删除' });
  await act(async () => moveClock(new Date(Date.now() + 60_000)));
  await waitFor(() => expect(toasts).toContain('房源已删除'));
  expect(toasts).toEqual(['房源已下架', '房源已删除']);
  jest.useRealTimers();
});
