/*
 * Pins down the first and last day of the periods: weeks begin on Monday, and periods end
 * yesterday unless they began today.
 */
import { periodOf, type PeriodName, periodUntilNow } from './periods';

it.each<[string, PeriodName, string, string]>([
  ['2026-01-01', '昨日', '2025-12-31', '2025-12-31'],
  ['2026-03-01', '本周', '2026-02-23', '2026-02-28'], // a Sunday
  ['2026-03-03', '本周', '2026-03-02', '2026-03-02'], // a Tuesday
  ['2026-03-02', '本月', '2026-03-01', '2026-03-01'],
  // A period that has only begun today can't end yesterday.
  ['2026-03-02', '本周', '2026-03-02', '2026-03-02'],
  ['2026-03-01', '本月', '2026-03-01', '2026-03-01'],
])('on %s %s is from %s to %s', (today, name, startTime, endTime) => {
  // Without a zone the time is local, so the half hour after midnight must already count as the
  // new day.
  expect(periodUntilNow(name, new Date(today + 'T00:30'))).toEqual({ startTime, endTime });
});

it('reads days that a phone writes as digits', () => {
  const days = {
    beginDate: String(new Date(2025, 11, 30).getTime()),
    endDate: new Date(2026, 0, 2).getTime(),
  };
  // Chosen days don't depend on today, so 0 will do.
  expect(periodOf(days, 0)).toEqual({ startTime: '2025-12-30', endTime: '2026-01-02' });
});
