/*
 * Runs the room list screen against a practice office that records requests and can be told to
 * fail. The tests cover when a tab loads again, when the counts are asked for again, and how a new
 * follow-up reaches rows already on screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { goBack, push } from '../../core/navigation/navigation';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

// The first tab makes request one, the size tab request two, and the return to the first tab
// request three. The last query has no minCoveredArea, which shows that it came from the
// unfiltered tab. The counts stay at one request throughout.
it('loads a tab again when the broker comes back to it, and its counts only once', async () => {
  const office = await showScreen('RoomKivList', { params: { gardenId: '1003' } });
  const loads = async (path: string) => (await office.asked(path)).length;

  await userEvent.press(await screen.findByText('300-500㎡(5)'));
  await waitFor(async () => expect(await loads(APIS.pageRoomListForGroup)).toBe(2));
  await userEvent.press(screen.getByText('全部房源(9)'));
  await waitFor(async () => expect(await loads(APIS.pageRoomListForGroup)).toBe(3));
  expect(await office.lastQuery(APIS.pageRoomListForGroup)).not.toHaveProperty('minCoveredArea');
  expect(await loads(APIS.queryRoomKivCountForCoveredArea)).toBe(1);
});

// The counts fail once, so the label has no number at first. Turning to the tab retries them,
// which makes two requests.
it('asks for counts that have failed again with the next tab', async () => {
  const office = practiceOffice();
  await office.force({ path: APIS.queryRoomKivCountForCoveredArea, status: 'E0001', times: 1 });
  await showScreen('RoomKivList', { office, params: { gardenId: '1003' } });
  await userEvent.press(await screen.findByText('300-500㎡'));
  expect(await screen.findByText('300-500㎡(5)')).toBeOnTheScreen();
  expect(await office.asked(APIS.queryRoomKivCountForCoveredArea)).toHaveLength(2);
});

it('says that something was just written about a room', async () => {
  await showScreen('RoomKivList', { params: { gardenId: '1003' } });
  await screen.findAllByText(/更新$/);
  // Checked beforehand, so that the same text found at the end can only come from the new
  // follow-up.
  expect(screen.queryByText('1分钟前更新')).toBeNull();

  const { items } = (await get(APIS.pageRoomListForGroup, { gardenId: '1003' }))!;
  await act(() => push('houseFollow', { roomId: items[0].roomId, roomNo: '' }));
  await userEvent.type(screen.getByPlaceholderText(/请勿填写/), '今天看过');
  await userEvent.press(screen.getByRole('button', { name: '跟进' }));
  await screen.findByText('保存成功');
  await act(() => goBack());
  expect(await screen.findByText('1分钟前更新')).toBeOnTheScreen();
});
