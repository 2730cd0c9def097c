/*
 * Checks the labels and order of the kinds, and how the choice of a kind limits the sorts.
 */
import { kindsWith, noFilter, sortsFor, withKind } from './listingFilter';

it.each([
  [undefined, '所有工位 开放工位 独立办公室 可定制'],
  [[], '所有工位(0) 开放工位(0) 独立办公室(0) 可定制(0)'],
  [
    [
      { type: 'CUSTOMIZABLE', amount: 10 },
      { type: 'OPEN_STATION', amount: 5 },
    ],
    '所有工位(15) 开放工位(5) 可定制(10) 独立办公室(0)',
  ],
])('counts the kinds from %j', (amounts, labels) =>
  expect(
    kindsWith(amounts)
      .map(({ label }) => label)
      .join(' '),
  ).toBe(labels),
);

it('resets the sort by seats when another kind than private offices is chosen', () => {
  // The sort is set before the kind, so this also shows that private offices leave a sort by seats
  // alone.
  const offices = withKind({ ...noFilter, sort: 'MAX_TO_MIN_STORAGE_STATION' }, 'PRIVATE_OFFICE');
  expect(offices.sort).toBe('MAX_TO_MIN_STORAGE_STATION');
  // The two sorts by seats make the difference between 7 and 5.
  expect(sortsFor('PRIVATE_OFFICE')).toHaveLength(7);
  expect(withKind(offices, 'OPEN_STATION').sort).toBe('DEFAULT_SORT');
  expect(sortsFor('OPEN_STATION')).toHaveLength(5);
});
