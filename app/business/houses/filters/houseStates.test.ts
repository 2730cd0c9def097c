/*
 * Runs a chain of taps through `tapState`, each on the result of the last, and checks with
 * `stateLabel` that no tap leaves the choice empty.
 */
import type { RoomStatusFilter } from './houseFilter';
import { stateLabel, tapState } from './houseStates';

it('always keeps at least one state chosen', () => {
  const steps: [RoomStatusFilter, string][] = [
    ['RENTED', '多选'],
    ['RENT', '已租'],
    ['RENTED', '全部'],
    ['PUBLIC', '司租'],
    ['ALL_ROOM', '全部'],
  ];
  let states: RoomStatusFilter[] = ['RENT'];
  for (const [tapped, label] of steps) {
    states = tapState(states, tapped);
    expect(stateLabel(states)).toBe(label);
  }
});
