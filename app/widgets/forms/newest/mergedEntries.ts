import { sameContent } from '../rows/sameContent';

/** How to compare the entries of a list. */
export type EntryKind<Entry> = {
  /** The server's id of an entry. New entries have none. */
  id?: (entry: Entry) => unknown;
  /**
   * The content by which a new entry is recognised: if the answer to an earlier save
   * was lost, the server may already have it.
   */
  says: (entry: Entry) => unknown;
  /** The flag that only one entry may have, such as that of the main contact. */
  single?: keyof Entry;
  /** How many entries the list can have. If there are more, the broker's own stay. */
  most?: number;
  /** True if somebody else has made the entry permanent since the form was opened: then it stays. */
  isFixed?: (now: Entry, before?: Entry) => boolean;
};

/** An entry of the result, with the broker's version (`own`) and the server's (`now`). */
type Merged<Entry> = { entry: Entry; own?: Entry; now?: Entry };

/**
 * Merges a list that several brokers have changed at the same time. `given` is the list with which this
 * broker began, `own` is his now, `newest` the server's, and `sent` what he has tried to save since.
 *
 * Entries that anybody has added stay, and entries that anybody has removed go, unless this broker has
 * changed them. The order and the main entry are the server's, unless he has changed these himself.
 */
export function mergedEntries<Entry>(
  given: readonly Entry[],
  own: readonly Entry[],
  newest: readonly Entry[],
  { id = () => undefined, says, single, most, isFixed = () => false }: EntryKind<Entry>,
  sent: readonly Entry[] = [],
): Entry[] {
  const readsLike = (entry: Entry) => (other: Entry) => says(other) === says(entry);
  const isKnownAs = (entry: Entry) => (other: Entry) =>
    id(other) === id(entry) && (id(entry) !== undefined || readsLike(entry)(other));
  const came = newest.filter((entry) => !given.some(isKnownAs(entry)));

  const left = own.flatMap((entry): Merged<Entry>[] => {
    const before = given.find(isKnownAs(entry));
    const now = newest.find(isKnownAs(entry)) ?? came.find(readsLike(entry));
    if (before && sameContent(before, entry)) return now ? [{ entry: now, own: entry, now }] : [];
    return [{ entry: now ? withChanges(now, entry, before) : entry, own: entry, now }];
  });
  const stays = (entry: Entry) =>
    came.includes(entry) ? !sent.some(readsLike(entry)) : isFixed(entry, given.find(isKnownAs(entry)));
  const added = newest.filter((entry) => !left.some(({ now }) => now === entry) && stays(entry));
  const all = [...left, ...added.map((entry): Merged<Entry> => ({ entry, now: entry }))].slice(0, most);

  const isSorted = (list: readonly Entry[]) => {
    const places = list.map((entry) => given.findIndex(isKnownAs(entry))).filter((place) => place >= 0);
    return places.every((place, at) => !at || place > places[at - 1]);
  };
  const placeOf = ({ now }: Merged<Entry>) => (now ? newest.indexOf(now) : newest.length);
  if (isSorted(own) && !isSorted(newest)) all.sort((one, other) => placeOf(one) - placeOf(other));

  if (!single) return all.map(({ entry }) => entry);
  const [before, mine, theirs] = [given, own, newest].map((list) => list.find((entry) => entry[single]));
  const hasMoved = before && mine ? !isKnownAs(before)(mine) : before !== mine;
  const marked = all.find((from) => (hasMoved ? mine && from.own === mine : theirs && from.now === theirs));
  return all.map(({ entry }) =>
    !!entry[single] === (entry === marked?.entry) ? entry : { ...entry, [single]: entry === marked?.entry },
  );
}

/** Puts his changes of an entry into the server's version. */
function withChanges<Entry>(now: Entry, entry: Entry, before?: Entry): Entry {
  if (sameContent(now, entry)) return now;
  const changes = Object.entries(entry as object).filter(
    ([field, value]) => !sameContent(value, before?.[field as keyof Entry]),
  );
  return { ...now, ...Object.fromEntries(changes) };
}
