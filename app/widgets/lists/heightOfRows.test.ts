/*
 * Checks, with rows 50 high and then with a usual height of 56, that a list shows all of its rows
 * or ends in the middle of one.
 */
import { heightOfRows, rowHeightIn } from './heightOfRows';

it.each([
  ['all of them', 5, 250, 250],
  ['all of them, also if some have two lines', 3, 250, 250],
  // Phones round what they measure to their pixels.
  ['all of them, if the room is measured a trace too small', 5, 249.99998, 250],
  ['half of the last one that fits', 6, 250, 225],
  ['half a row behind the whole ones', 6, 280, 275],
  ['half a row behind the whole ones, if the room is measured a trace too small', 6, 274.99997, 275],
  ['more than one, however little room there is', 6, 20, 75],
])('shows %s', (_, count, room, height) => {
  expect(heightOfRows(count, 50, room)).toBe(height);
});

it.each([524, 715, 768])('fills %s points with some rows and a half', (room) => {
  const height = rowHeightIn(room, 56);
  // A room of 524 takes 9.5 rows of about 55.2, so the remainder of 0.5 is the half row.
  expect((room / height) % 1).toBeCloseTo(0.5);
  expect(Math.abs(height - 56)).toBeLessThan(4);
});
