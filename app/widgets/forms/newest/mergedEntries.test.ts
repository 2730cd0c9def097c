/*
 * Checks how `mergedEntries` joins a broker's own list with the newest one, given the list that
 * both started from. Lists are written as short texts, which `entries` parses and `written` turns
 * back for comparison.
 */
import { mergedEntries } from './mergedEntries';

/** "7a!" is an entry with the id 7 and the text "a", and the main one. New entries have no id. */
const entries = (text: string) =>
  text.split(' ').flatMap((entry) => {
    // Each part may be missing: "b" is a new entry without an id. Other spellings match nothing
    // and throw here.
    const [, id, says, mark] = /^(\d?)(\w?)(!?)$/.exec(entry)!;
    // An empty text splits into one empty part, which must yield no entry.
    return says ? { id: id || undefined, says, isMain: !!mark } : [];
  });
type Entry = ReturnType<typeof entries>[number];
const written = ({ id = '', says, isMain }: Entry) => id + says + (isMain ? '!' : '');

it.each([
  ['what both have added', '1a', '1a b', '1a 2c', '1a b 2c'],
  ['what neither has taken out', '1a 2b 3c', '1a 2b', '2b 3c', '2b'],
  ['what he has changed, though it is gone', '1a', '1b', '', '1b'],
  ['what others have changed', '1a 2b', '1a 2b c', '1a 2d', '1a 2d c'],
  ['a new entry that only reads like a known one', '1a', '1a a', '1a', '1a a'],
  ['the order of others', '1a 2b 3c', '1a 2b 3c d', '3c 1a 2b', '3c 1a 2b d'],
  ['his own order', '1a 2b 3c', '2b 1a 3c', '3c 1a 2b', '2b 1a 3c'],
  ['his own mark', '1a! 2b', '1a 2b!', '1a 2b 3c!', '1a 2b! 3c'],
  ['that he marked none', '1a! 2b', '1a 2b', '1a 2b!', '1a 2b'],
  ['the mark of others', '1a! 2b', '1a! 2b c', '1a 2b!', '1a 2b! c'],
  ['once what an unanswered save has stored', '1a', '1a b', '1a 2b', '1a 2b', '1a b'],
  ['away what he has taken out since', '1a', '1a', '1a 2b 3c', '1a 3c', '1a b'],
])('keeps %s', (_, given, own, newest, result, sent = '') => {
  const kind = { id: ({ id }: Entry) => id, says: ({ says }: Entry) => says, single: 'isMain' } as const;
  // With '1a b' sent but unanswered, the newest '1a 2b' already contains his b, so the result is
  // '1a 2b' and not '1a 2b b'.
  const merged = mergedEntries(entries(given), entries(own), entries(newest), kind, entries(sent));
  expect(merged.map(written).join(' ')).toBe(result);
});
