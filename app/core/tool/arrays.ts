export const unique = <Item>(array: readonly Item[]) => [...new Set(array)];

/** Keeps the first of the items that have the same value under `key`. */
export const uniqueBy = <Item>(key: keyof Item, array: readonly Item[]) =>
  array.filter((item, index) => index === array.findIndex((other) => other[key] === item[key]));

/**
 * Removes the item from a choice, or adds it. With a `key`, items are the same if
 * they have the same value there.
 */
export function arrayAddAnDel<Item>(
  array: readonly Item[] | null | undefined,
  item: Item,
  key: keyof Item | '' = '',
) {
  const chosen = array ?? [];
  const index = chosen.findIndex((other) => (key ? other[key] === item[key] : other === item));
  return index < 0 ? [...chosen, item] : chosen.filter((_, position) => position !== index);
}

type WithId = { id?: string | number };

/** The items of `full` that are not in `kept`, by their ids. */
export function getArrDifSameValue<Item extends WithId>(kept: readonly WithId[], full: readonly Item[]) {
  const ids = new Set(kept.map(({ id }) => String(id)));
  return full.filter(({ id }) => !ids.has(String(id)));
}

export const getArrayIndex = <Item>(array: readonly Item[], item: Item) => array.lastIndexOf(item);

/** The server's list, or an empty one if it sent something else. */
export const listOf = <Item>(answer: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(answer) ? answer : [];
