import { sameMeaning } from '../../../core/tool/sameMeaning';
import { hasBecome } from './hasBecome';

/** Tells whether two entries of a list stand for the same thing. */
export type IsSame<Entry> = (one: Entry, other: Entry) => boolean;

export type ListRules<Entry> = {
  /** The field that only one entry may have, such as that of the main contact. */
  mark?: keyof Entry;
  /** He can neither add nor remove any. */
  isFixed?: boolean;
  /** He can't remove this one any more. */
  stays?: (entry: Entry) => boolean;
  /** The only fields that anybody changes here. The others tell of the thing itself, and are always the newest. */
  editable?: readonly (keyof Entry)[];
};

/** An entry of the result, with the broker's version (`mine`) and the server's (`now`). */
type Merged<Entry> = { entry: Entry; mine?: Entry; now?: Entry };

/**
 * Merges a list that the broker has changed from `from` to `to` with what others have made of it. What anybody has
 * added stays, and what anybody has removed goes, unless he has changed it. `isClash`: both have changed the same entry.
 */
export function mergedEntries<Entry>(
  from: readonly Entry[],
  to: readonly Entry[],
  newest: readonly Entry[],
  isSame: IsSame<Entry>,
  { editable, ...rules }: ListRules<Entry> = {},
): { entries: readonly Entry[]; isClash: boolean } {
  if (!editable) return merged(from, to, newest, isSame, rules);
  const known = [...newest, ...from];
  const asNow = (entry: Entry): Entry => ({
    ...entry,
    ...known.find((other) => isSame(entry, other)),
    ...Object.fromEntries(editable.map((field) => [field, entry[field]])),
  });
  return merged(from.map(asNow), to.map(asNow), newest, isSame, rules);
}

function merged<Entry>(
  from: readonly Entry[],
  to: readonly Entry[],
  newest: readonly Entry[],
  isSame: IsSame<Entry>,
  { mark, isFixed, stays }: ListRules<Entry>,
): { entries: readonly Entry[]; isClash: boolean } {
  if (!isFixed && sameMeaning(newest, from)) return { entries: to, isClash: false };
  if (sameMeaning(to, from)) return { entries: newest, isClash: false };

  const before = pairs(newest, from, isSame);
  const kept = pairs(from, to, isSame);
  const knownAs = new Map([...kept].map(([known, mine]) => [mine, known]));
  const stored = [...before.values()];
  const left = to.filter((mine) => !stored.includes(knownAs.get(mine)!));
  const came = newest.filter((entry) => !before.has(entry));
  // Both have added it. Or it is his own, stored by a save that got no answer.
  const twins = pairs(came, left, isSame);

  const unmarked = (entry: Entry | undefined) => (entry && mark ? { ...entry, [mark]: undefined } : entry);
  const isAsBefore = (one: Entry | undefined, other: Entry | undefined) =>
    sameMeaning(unmarked(one), unmarked(other));
  let isClash = false;

  const theirs = newest.flatMap((now): Merged<Entry>[] => {
    const mine = before.has(now) ? kept.get(before.get(now)!) : twins.get(now);
    const known = before.get(now) ?? (mine && knownAs.get(mine));
    if (isAsBefore(mine, known)) return [{ entry: now, mine, now }];
    if (mine) {
      const changes = changesOf(mine, known, now);
      isClash ||= changes.some(([field]) => !sameMeaning(now[field], known?.[field], field));
      return [{ entry: changes.length ? { ...now, ...Object.fromEntries(changes) } : now, mine, now }];
    }
    if (isFixed) return [{ entry: now, now }];
    isClash ||= !isAsBefore(now, known);
    return stays?.(now) ? [{ entry: now, now }] : [];
  });

  const found = [...twins.values()];
  const own = (isFixed ? [] : left).flatMap((mine): Merged<Entry>[] => {
    const known = knownAs.get(mine);
    if (found.includes(mine) || (known && isAsBefore(mine, known))) return [];
    // Somebody has removed what he has changed.
    isClash ||= !!known;
    return [{ entry: mine, mine }];
  });
  const all = [...theirs, ...own];
  if (!mark) return { entries: all.map(({ entry }) => entry), isClash };

  const [first, mine, now] = [from, to, newest].map((list) => list.find((entry) => entry[mark]));
  const hasMoved = first ? kept.get(first) !== mine : !!mine;
  const his = all.find((one) => mine && one.mine === mine);
  const theirMain = all.find((one) => now && one.now === now);
  // He may have removed the one that somebody else has marked. Then his is left.
  const marked = hasMoved ? (his ?? (mine && theirMain)) : (theirMain ?? his);
  isClash ||= !!now && before.get(now) !== first && marked?.now !== now;
  const entries = all.map((one) =>
    !!one.entry[mark] === (one === marked) ? one.entry : { ...one.entry, [mark]: one === marked },
  );
  return { entries, isClash };
}

/** Finds the same thing in another list. Each entry is found once. */
function pairs<Entry>(list: readonly Entry[], others: readonly Entry[], isSame: IsSame<Entry>) {
  const free = [...others];
  const found = new Map<Entry, Entry>();
  for (const entry of list) {
    const at = free.findIndex((other) => isSame(entry, other));
    if (at >= 0) found.set(entry, free.splice(at, 1)[0]);
  }
  return found;
}

/** What the broker has changed in an entry, and nobody has entered for him. */
function changesOf<Entry>(mine: Entry, known: Entry | undefined, now: Entry) {
  const fields = Object.entries(mine as object) as [keyof Entry, Entry[keyof Entry]][];
  return fields.filter(
    ([field, value]) =>
      !sameMeaning(value, known?.[field], field) && !hasBecome(field, now[field], value, known?.[field]),
  );
}
