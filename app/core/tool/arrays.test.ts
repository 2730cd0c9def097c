/*
 * Checks how the list helpers decide that two items are the same: by identity, by a key, or by ids
 * compared as texts.
 */
import { arrayAddAnDel, getArrDifSameValue } from './arrays';

it('toggles an item without touching the given list', () => {
  const chosen = Object.freeze(['A', 'B', 'B']) as string[];
  // Only the first match goes; the second 'B' stays.
  expect(arrayAddAnDel(chosen, 'B')).toEqual(['A', 'B']);
  expect(arrayAddAnDel(chosen, 'C')).toEqual(['A', 'B', 'B', 'C']);
  expect(arrayAddAnDel(null, 'C')).toEqual(['C']);
});

it('compares objects by the key, or without one by identity', () => {
  const [office, shop] = [{ id: 1 }, { id: 2 }];
  expect(arrayAddAnDel([office, shop], { id: 1 }, 'id')).toEqual([shop]);
  // Without a key, an equal-looking object is another item, so it is added rather than removed.
  expect(arrayAddAnDel([office], { id: 1 })).toHaveLength(2);
  expect(arrayAddAnDel(arrayAddAnDel([office], shop), office)).toEqual([shop]);
});

it('finds the items that were not kept, whether ids are numbers or texts', () => {
  expect(getArrDifSameValue([{ id: '5' }], [{ id: 5 }, { id: 6 }])).toEqual([{ id: 6 }]);
});
