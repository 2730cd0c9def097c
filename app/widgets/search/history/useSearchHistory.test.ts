/*
 * Checks the length and order of the list that `withNewest` returns.
 */
import { withNewest } from './useSearchHistory';

const old = Array.from({ length: 8 }, (_, index) => ({ id: index }));

// Nine entries are one too many, so id 7 drops off the end.
it('keeps the eight newest searches', () =>
  expect(withNewest(old, { id: 8 })).toEqual([{ id: 8 }, ...old.slice(0, 7)]));

it('brings a repeated search to the front', () =>
  expect(withNewest(old, { id: 5 }).map(({ id }) => id)).toEqual([5, 0, 1, 2, 3, 4, 6, 7]));
