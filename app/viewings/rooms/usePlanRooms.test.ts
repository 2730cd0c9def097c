/*
 * Ticks rooms 1 and 2 in a plan that has no customer yet, then takes them back in the same order.
 * The draft is expected to count as changed until the last room is out again.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { usePlanRooms } from './usePlanRooms';

const room = (roomId: string) => ({ roomId }) as RoomListRecord;

it('has nothing to save after a room is ticked and taken back', async () => {
  const { result } = await renderHook(() => usePlanRooms(null));
  const tick = (roomId: string) => act(async () => result.current.toggle(room(roomId), { x: 0, y: 0 }));
  await tick('1');
  expect(result.current.draft.isChanged).toBe(true);
  await tick('2');
  await tick('1');
  expect(result.current.draft.isChanged).toBe(true);
  await tick('2');
  expect(result.current.draft.isChanged).toBe(false);
});
