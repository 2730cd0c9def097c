/*
 * Checks the states of a house list by a chain of taps, and the quick chips by single presses on
 * given filters. The chips are looked up by their text among those for office sales.
 */
import { BUILDING_SALE_QuickInterval } from '../../../domain/filters/quickChips';
import type { RoomStatusFilter } from './houseFilter';
import { stateLabel, tapState } from './houseStates';
import { pressChip } from './quickChips';

it('always leaves a state chosen', () => {
  const steps: [RoomStatusFilter, string][] = [
    ['RENTED', '多选'],
    ['RENT', '已租'],
    ['RENTED', '全部'],
    ['PUBLIC', '司租'],
    ['ALL_ROOM', '全部'],
  ];
  // Each tap builds on the last: `RENT` plus `RENTED` makes two states, removing `RENT` leaves
  // one, and removing that falls back to all.
  let states: RoomStatusFilter[] = ['RENT'];
  for (const [tapped, label] of steps) {
    states = tapState(states, tapped);
    expect(stateLabel(states)).toBe(label);
  }
});

it.each([
  ['有委托', {}, { HAVE_ENTRUST: true, entrustQueryEnum: 'HAVE_ENTRUST' }],
  ['有委托', { HAVE_ENTRUST: true, entrustQueryEnum: 'HAVE_ENTRUST' }, {}],
  [
    '24小时新上',
    { HAVE_ENTRUST: true },
    { HAVE_ENTRUST: true, entrustQueryEnum: 'HAVE_ENTRUST', newRoom: true },
  ],
  ['一手代理', { noPrimaryAgent: true }, { primaryAgent: true }],
  ['我的角色', { MY_ROLE_ROOM: true, roomRolesEnums: ['MY_KEY_ROOM'] }, {}],
])('presses the chip %s on %o', (label, more, next) => {
  const chip = BUILDING_SALE_QuickInterval.find((one) => one.label === label)!;
  expect(pressChip(chip, more)).toEqual(next);
});
