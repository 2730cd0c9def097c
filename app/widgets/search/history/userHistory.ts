export type Entry = Record<string, unknown>;

/** The value of the first of these fields that the entry has. */
export const firstOf = (entry: Entry, fields: readonly string[]) =>
  fields.map((field) => entry[field]).find((value) => value !== undefined && value !== null && value !== '');

/** The history with a chosen entry in front. One that it knows already leaves it as it is. */
export function withChosen<One extends Entry>(history: One[], entry: One, key: readonly string[], most = 11) {
  const field = key.find((name) => firstOf(entry, [name]) !== undefined);
  if (field && history.some((known) => known[field] === entry[field])) return history;
  return [entry, ...history].slice(0, most);
}
