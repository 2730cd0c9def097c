/*
 * Checks `haveMoved` with strings whose letters stand for row keys, in the middle of a list and at
 * its top.
 */
import { haveMoved } from './useMovedRows';

// From `abc` to `acd`, `a` keeps its place but `c` stands where `b` was, so a tap could hit
// another row.
it.each([
  ['more rows have come at the end', 'abc', 'abcd', false],
  ['another one has come above them', 'abc', 'xabc', false],
  ['the first one is gone', 'abc', 'bcd', false],
  ['one in the middle is gone', 'abc', 'acd', true],
  ['none of them is left', 'abc', 'xyz', true],
  ['more rows have come at the end of a list at its top', 'abc', 'abcd', false, true],
  ['another one has come at the top', 'abc', 'xabc', true, true],
  ['the first one at the top is gone', 'abc', 'bcd', true, true],
  ['an emptied list begins at its top again', 'bcd', 'abcd', true, true],
])('tells whether another row is where he was about to tap: %s', (_, seen, now, isMoved, isAtTop = false) =>
  expect(haveMoved([...seen], [...now], isAtTop)).toBe(isMoved),
);
