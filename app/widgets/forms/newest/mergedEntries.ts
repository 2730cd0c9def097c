import { sameContent } from '../rows/sameContent';

/** How the entries of a list are told apart. */
export type EntryKind<Entry> = {
  /** What the office knows an entry by. New ones have none yet. */
  id?: (entry: Entry) => unknown;
  /** What an entry says. The answer to an earlier save may have been lost: then a new one is there already. */
  says: (entry: Entry) => unknown;
  /** The mark that only one entry has, such as that of the main contact. */
  single?: keyof Entry;
  /** Since this broker began somebody has decided that it stays. */
  isFixed?: (now: Entry, before?: Entry) => boolean;
};

/** An entry of the result, with what this broker and the office have for it. */
type Merged<Entry> = { entry: Entry; own?: Entry; now?: Entry };

/**
 * A list that several brokers have changed at the same time. `given` is what this one began with, and `sent` what he has
 * tried to save since. What either has added is there, and what either has taken out is gone, unless this one has changed
 * it. Where he hasn't sorted the entries or moved the mark himself, both are as the others have left them.
 */
export function mergedEntries<Entry>(
  given: readonly Entry[],
  own: readonly Entry[],
  newest: readonly Entry[],
  { id = () => undefined, says, single, isFixed = () => false }: EntryKind<Entry>,
  sent: readonly Entry[] = [],
): Entry[] {
  const isSame = (one: Entry, other: Entry) =>
    id(one) === id(other) && (id(one) !== undefined || says(one) === says(other));
  const find = (list: readonly Entry[], entry: Entry) => list.find((other) => isSame(other, entry));
  const came = newest.filter((entry) => !find(given, entry));
  const isOwn = (entry: Entry) => sent.some((other) => says(other) === says(entry));

  const left = own.flatMap((entry): Merged<Entry>[] => {
    const before = find(given, entry);
    const now = find(newest, entry) ?? came.find((other) => says(other) === says(entry));
    if (before && sameContent(before, entry)) return now ? [{ entry: now, own: entry, now }] : [];
    return [{ entry: now ? withChanges(now, entry, before) : entry, own: entry, now }];
  });
  const others = newest.filter((entry) =>
    came.includes(entry) ? !isOwn(entry) : isFixed(entry, find(given, entry)),
  );
  const added = others.filter((entry) => !left.some(({ now }) => now === entry));
  const all = [...left, ...added.map((entry): Merged<Entry> => ({ entry, now: entry }))];

  const isSorted = (list: readonly Entry[]) => {
    const places = list.map((entry) => given.findIndex((other) => isSame(other, entry)));
    return places.filter((place) => place >= 0).every((place, at, known) => !at || place > known[at - 1]);
  };
  const placeOf = ({ now }: Merged<Entry>) => (now ? newest.indexOf(now) : newest.length);
  if (isSorted(own) && !isSorted(newest)) all.sort((one, other) => placeOf(one) - placeOf(other));

  if (!single) return all.map(({ entry }) => entry);
  const [before, mine, theirs] = [given, own, newest].map((list) => list.find((entry) => entry[single]));
  const hasMoved = before && mine ? !isSame(before, mine) : before !== mine;
  return all.map(({ entry, ...from }) => {
    const isMarked = hasMoved ? !!mine && from.own === mine : !!theirs && from.now === theirs;
    return !!entry[single] === isMarked ? entry : { ...entry, [single]: isMarked };
  });
}

/** What he has changed of an entry, over the entry as it is now. */
function withChanges<Entry>(now: Entry, entry: Entry, before?: Entry): Entry {
  if (sameContent(now, entry)) return now;
  const changes = Object.entries(entry as object).filter(
    ([field, value]) => !sameContent(value, before?.[field as keyof Entry]),
  );
  return { ...now, ...Object.fromEntries(changes) };
}
