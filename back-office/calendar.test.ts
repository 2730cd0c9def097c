/*
 * Checks that invented moments fall into working hours without changing their order or passing the
 * present, whatever the hour at which the office opens. It also searches a whole opened office for
 * times that were written out too early.
 */
import { atWork, DAY, HOUR, momentBetween } from './calendar.ts';
import { diceFor } from './invention/dice.ts';
import { openOffice } from './office.ts';

const at = (text: string) => new Date(text).getTime();

const isWorkingHour = (moment: number) => {
  const hour = new Date(moment).getHours();
  return hour >= 9 && hour < 19;
};

it.each(['2026-03-04 03:20', '2026-03-04 09:10', '2026-03-04 14:45', '2026-03-04 23:50'])(
  'moves what was invented at %s into working hours, in the same order',
  (text) => {
    const now = at(text);
    // Sixty steps of 1.7 hours reach back 102 hours, so the list, newest first, covers today and
    // several whole days before.
    const past = Array.from({ length: 60 }, (_, index) => now - (index + 1) * 1.7 * HOUR);
    const moved = past.map((moment) => atWork(moment, now));

    expect(moved.filter((moment) => !isWorkingHour(moment))).toEqual([]);
    expect(Math.max(...moved)).toBeLessThan(now);
    expect(moved).toEqual(moved.toSorted((one, other) => other - one));

    const oldest = moved.at(-1)!;
    // For the last moment both ends are the same, which leaves `momentBetween` an empty span.
    const between = moved.map((moment) => momentBetween(diceFor(text), oldest, moment));
    expect(between.every((moment, index) => moment >= oldest && moment <= moved[index])).toBe(true);
    expect(between.filter((moment) => !isWorkingHour(moment))).toEqual([]);

    const ahead = atWork(now + 9 * HOUR, now);
    expect(ahead).toBeGreaterThanOrEqual(now + 9 * HOUR);
    expect(ahead).toBeLessThan(now + 9 * HOUR + DAY);
  },
);

/** Adds the names of the fields that hold a time as a text. */
function findTimes(record: object, found: Set<string>, known = new Set<object>()) {
  // Each record is entered once; otherwise records that refer to each other in a circle would
  // never end.
  if (known.has(record)) return;
  known.add(record);
  const fields: [string, unknown][] = record instanceof Map ? [...record] : Object.entries(record);
  for (const [name, value] of fields) {
    // What `whenRead` returns is an object with `toJSON`, not a string, so it isn't found here.
    if (typeof value === 'string') {
      if (/^\d{4}-\d\d-\d\d \d\d:/.test(value)) found.add(name);
    } else if (value && typeof value === 'object') findTimes(value, found, known);
  }
}

it('opens with no times in words, because nobody has yet told his time zone', () => {
  const found = new Set<string>();
  findTimes(openOffice(), found);
  expect([...found]).toEqual([]);
});
