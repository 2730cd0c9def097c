/*
 * Checks each form of a message's time, including both sides of the turn of the year.
 */
import { filterTime } from './filterTime';

// 10 January is day 10, so 9.6 days ago goes without the year and 10.5 days ago needs it.
it.each([
  ['2026-06-10T12:00', 23, '13:00'],
  ['2026-06-10T12:00', 30, '昨天06:00'],
  ['2026-06-10T12:00', 72, '06-07'],
  ['2026-01-10T12:00', 9.6 * 24, '12-31'],
  ['2026-01-10T12:00', 10.5 * 24, '2025-12-31'],
])('at %s shows a message from %d hours ago as %s', (now, hours, text) => {
  const date = new Date(now);
  expect(filterTime(date.getTime() - hours * 3_600_000, date.getTime())).toBe(text);
});
