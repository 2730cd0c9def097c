/*
 * Checks how taps change the marked types, and how the marks become a title and request fields.
 */
import { ALL, titleFor, toggled, typeFields } from './notifyFilter';

// ALL and single types exclude each other, and removing the last type leaves nothing rather than
// ALL.
it.each([
  [[ALL], 'a', ['a']],
  [['a'], 'b', ['a', 'b']],
  [['a', 'b'], 'a', ['b']],
  [['a'], 'a', []],
  [['a', 'b'], ALL, [ALL]],
])('with %j marked, a tap on "%s" leaves %j', (marks, key, next) =>
  expect(toggled(marks, key)).toEqual(next),
);

// One type gives its own name. Two give the category with their number, even though b isn't among
// the loaded types.
it('shows the chosen types in the title', () => {
  const types = [{ notifyRoomTypeEnum: 'a', notifyRoomTypeEnumDesc: '房源审核', count: 2 }];
  expect(titleFor('房源动态', [ALL], types)).toBe('房源动态');
  expect(titleFor('房源动态', ['a'], types)).toBe('房源审核');
  expect(titleFor('房源动态', ['a', 'b'], types)).toBe('房源动态(2)');
  // The types failed to load.
  expect(titleFor('房源动态', [ALL], [])).toBe('房源动态');
});

// For ROOM, ALL becomes an empty list and isn't sent as a key.
it('has different fields for several types and for one', () => {
  expect(typeFields('ROOM', ['a', 'b'])).toEqual({ roomTypeEnums: ['a', 'b'] });
  expect(typeFields('ROOM', [ALL])).toEqual({ roomTypeEnums: [] });
  expect(typeFields('CLUE', ['a'])).toEqual({ roomTypeEnum: 'a' });
});
