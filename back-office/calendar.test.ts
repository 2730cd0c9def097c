import { openOffice } from './office.ts';

/** Adds the names of the fields that hold a time as a text. */
function findTimes(record: object, found: Set<string>, known = new Set<object>()) {
  if (known.has(record)) return;
  known.add(record);
  const fields: [string, unknown][] = record instanceof Map ? [...record] : Object.entries(record);
  for (const [name, value] of fields) {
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
