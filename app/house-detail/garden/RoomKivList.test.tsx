import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { showScreen } from '../../testing/showScreen';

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
