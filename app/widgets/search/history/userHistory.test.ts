import { type Entry, withChosen } from './userHistory';

it('keeps eleven entries, each once and where it was', () => {
  const full = Array.from({ length: 11 }, (_, id): Entry => ({ id }));
  expect(withChosen(full, { id: 3 }, ['no', 'id'])).toBe(full);
  const next = withChosen(full, { id: 12 }, ['id']);
  expect([next.length, next[0], next.at(-1)]).toEqual([11, { id: 12 }, { id: 9 }]);
  // Nothing tells it from others.
  expect(withChosen(full, { name: '林' }, ['id'])).toHaveLength(11);
});
