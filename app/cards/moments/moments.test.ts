/*
 * Checks the height chosen for a poster and the English ending chosen for a day.
 */
import { showDateDesc } from './poster/DateBadge';
import { heightOf } from './PosterCell';

// The first two times are one millisecond apart, on either side of the change of format.
it('works out the height of a poster from its date', () => {
  expect(heightOf({ id: '1', createTime: 1678809599999 })).toBe(1920);
  expect(heightOf({ id: '1', createTime: 1678809600000 })).toBe(2330);
  expect(heightOf({ id: '1' })).toBe(2330);
});

it('has the right ending for each day of a month', () => {
  const days = Array.from({ length: 31 }, (_, index) => index + 1);
  const ending = (text: string) => days.filter((day) => showDateDesc(day) === text);
  expect(ending('st')).toEqual([1, 21, 31]);
  expect(ending('nd')).toEqual([2, 22]);
  expect(ending('rd')).toEqual([3, 23]);
  // The 31 days less the 7 listed above, so 11, 12 and 13 are among these.
  expect(ending('th')).toHaveLength(24);
});
