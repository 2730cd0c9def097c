import { sameContent } from '../rows/sameContent';

/** How the entries of a list are told apart. */
export type EntryKind<Entry> = {
  /** What the office knows an entry by. New ones have none yet. */
  id?: (entry: Entry) => unknown;
  /** What an entry says. The answer to an earlier save may have been lost: then a new one is there already. */
  says: (entry: Entry) => unknown;
  /** The mark that only one entry has, such as that of the main contact. */
  single?: keyof Entry;
};

/**
 * A list that several brokers have changed at the same time. `given` is what this one began with. What either has added
 * is there, and what either has taken out is gone, unless the other one has changed it since.
 */
export function mergedEntries<Entry extends object>(
  given: readonly Entry[],
  own: readonly Entry[],
  newest: readonly Entry[],
  { id = () => undefined, says, single }: EntryKind<Entry>,
): Entry[] {
  const find = (list: readonly Entry[], entry: Entry) =>
    list.find((other) => id(other) !== undefined && id(other) === id(entry)) ??
    list.find((other) => says(other) === says(entry));

  const left = own.flatMap((entry) => {
    const before = find(given, entry);
    const now = find(newest, entry);
    if (before && sameContent(before, entry)) return now ?? [];
    return now ? { ...now, ...changesOf(entry, before) } : entry;
  });
  const added = newest.filter((entry) => !find(given, entry) && !find(own, entry));
  const all = [...left, ...added];
  if (!single || all.filter((entry) => entry[single]).length < 2) return all;

  const isOwn = (entry: Entry) =>
    !!entry[single] && !find(given, entry)?.[single] && !!find(own, entry)?.[single];
  const chosen = all.find(isOwn) ?? all.findLast((entry) => entry[single]);
  return all.map((entry) => (entry[single] && entry !== chosen ? { ...entry, [single]: false } : entry));
}

const changesOf = <Entry extends object>(entry: Entry, before: Partial<Entry> = {}) =>
  Object.fromEntries(
    Object.entries(entry).filter(([field, value]) => !sameContent(value, before[field as keyof Entry])),
  );
