import { haveMoved } from './useMovedRows';

it.each([
  ['more rows have come at the end', 'abc', 'abcd', false],
  ['another one has come above them', 'abc', 'xabc', false],
  ['the first one is gone', 'abc', 'bcd', false],
  ['one in the middle is gone', 'abc', 'acd', true],
  ['none of them is left', 'abc', 'xyz', true],
  ['an emptied list has the same ones again', 'abc', 'abcd', false, true],
  ['an emptied list begins at its top again', 'bcd', 'abcd', true, true],
])('tells whether another row is where he was about to tap: %s', (_, seen, now, isMoved, isEmptied = false) =>
  expect(haveMoved([...seen], [...now], isEmptied)).toBe(isMoved),
);
