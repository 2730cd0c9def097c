import { type Entry, withChosen } from './userHistory';

it('keeps eleven entries, and leaves those that are chosen again where they are', () => {
  const full = Array.from({ length: 11 }, (_, id): Entry => ({ id }));
  expect(withChosen(full, { id: 3 }, ['no', 'id'])).toBe(full);
  const next = withChosen(full, { id: 12 }, ['id']);
  expect([next.length, next[0], next.at(-1)]).toEqual([11, { id: 12 }, { id: 9 }]);
  // Without the key field it can't be compared with the others.
  expect(withChosen(full, { name: '林' }, ['id'])).toHaveLength(11);
});
