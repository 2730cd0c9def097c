/*
 * Runs the map screen against a practice office that records requests and can be told to fail. The
 * tests act as the broker would, by pressing and pasting, and then check the last map request or
 * the text on screen. They cover the search for a place, combined filters, a failed reload, the
 * face check and a missing right. Requests follow a press with a delay, so the checks on them
 * wait.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit, listen } from '../../core/events';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

/**
 * Also the beginning of the path for the keyword search, which the first test completes with
 * 'ByKeyWord'.
 */
const MAP = '/security/room/room/queryMapRoom';
const BOX = '你想找哪里的房源？';

it('opens a found place, remembers it, and drops it with the next filter', async () => {
  const user = userEvent.setup();
  const office = await showScreen('MapIndex', { params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' } });
  // Reads the requests anew at each call and takes the last, so it can be polled; before the first
  // request it gives undefined.
  const lastQuery = async () => (await office.asked(MAP)).at(-1)?.body;

  await user.press(await screen.findByRole('button', { name: '搜索地点' }));
  // Makes the keyword search fail, so that the way through the reload button is tested too.
  await office.force({ path: MAP + 'ByKeyWord', http: 500 });
  await user.paste(await screen.findByPlaceholderText(BOX), '南山');
  await user.press(await screen.findByText('重新加载'));
  await user.press(await screen.findByText('行政区'));
  await waitFor(async () =>
    expect(await lastQuery()).toMatchObject({ searchParams: { name: '南山区', mapRoomLevelEnum: 'REGION' } }),
  );
  expect(await screen.findByRole('button', { name: /^科技园/ })).toBeOnTheScreen();

  // Choosing a role must drop the found place, so `searchParams` is expected to be null.
  await user.press(screen.getByRole('switch', { name: '角色' }));
  await waitFor(async () =>
    expect(await lastQuery()).toMatchObject({ searchParams: null, roomRolesEnums: expect.anything() }),
  );
  expect(screen.getByRole('button', { name: '多选' })).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: '搜索地点' }));
  // The place is offered as a button this time, without typing: it was remembered from the first
  // search.
  await user.press(await screen.findByRole('button', { name: '南山区' }));
  await waitFor(async () => expect(await lastQuery()).toMatchObject({ searchParams: { name: '南山区' } }));
  // Works in the other direction as well: choosing a place removes the role filter.
  expect((await lastQuery()) as object).not.toHaveProperty('roomRolesEnums');
});

it('goes on looking for houses without a role among his favourites', async () => {
  const user = userEvent.setup();
  const office = await showScreen('MapIndex', { params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' } });
  await user.press(await screen.findByRole('button', { name: '更多' }));
  await user.press(await screen.findByText('非角色房源'));
  await user.press(await screen.findByText('确定'));
  await user.press(await screen.findByRole('switch', { name: '收藏' }));
  // Both conditions must be in the same request, as the second filter may not replace the first.
  await waitFor(async () =>
    expect((await office.asked(MAP)).at(-1)?.body).toMatchObject({ isRoomCollecte: 'YES', nonRole: true }),
  );
});

it('keeps the houses of the map until newer ones have come', async () => {
  const office = await showScreen('MapIndex', { params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' } });
  await screen.findByRole('button', { name: /^南山区/ });
  await office.force({ path: MAP, http: 500 });
  // The event comes from outside the rendered screen, so `act` is needed for its state changes to
  // be applied.
  await act(() => emit('refreshHouseList'));
  await userEvent.press(await screen.findByText('点击重试'));
  // The old houses must still be there right after the retry; the total below then shows that an
  // answer has come.
  expect(screen.getByRole('button', { name: /^南山区/ })).toBeOnTheScreen();
  await screen.findByText(/^共\d+套房源$/);
});

it('starts the face check that the map’s request asks for', async () => {
  const demanded = jest.fn();
  listen('FaceVerification', demanded);
  const office = practiceOffice();
  // Set before the screen is shown, so that the map's very first request gets this status.
  await office.force({ path: MAP, status: 'E0080', message: '请先完成人脸认证' });
  await showScreen('MapIndex', { office, params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' } });
  await waitFor(() => expect(demanded).toHaveBeenCalledWith({ status: 'E0080' }));
});

it('shows a missing right without a button to try again', async () => {
  await showScreen('MapIndex', {
    as: '13800000002',
    params: { leaseType: 'RENT', actualUseEnum: 'BUILDING' },
  });
  expect(await screen.findByText('您还没有查看房源的权限')).toBeOnTheScreen();
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('点击重试')).toBeNull();
});
