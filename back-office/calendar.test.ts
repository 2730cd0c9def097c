import { atWork, DAY, HOUR } from './calendar.ts';

const at = (text: string) => new Date(text).getTime();

it.each(['2026-03-04 03:20', '2026-03-04 09:10', '2026-03-04 14:45', '2026-03-04 23:50'])(
  'moves what was invented at %s into working hours, in the same order',
  (text) => {
    const now = at(text);
    const past = Array.from({ length: 60 }, (_, index) => now - (index + 1) * 1.7 * HOUR);
    const moved = past.map((moment) => atWork(moment, now));
    const hours = moved.map((moment) => new Date(moment).getHours());

    expect(hours.filter((hour) => hour < 9 || hour >= 19)).toEqual([]);
    expect(Math.max(...moved)).toBeLessThan(now);
    expect(moved).toEqual(moved.toSorted((one, other) => other - one));

    const ahead = atWork(now + 9 * HOUR, now);
    expect(ahead).toBeGreaterThanOrEqual(now + 9 * HOUR);
    expect(ahead).toBeLessThan(now + 9 * HOUR + DAY);
  },
);
