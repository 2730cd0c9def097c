export type Entry = Record<string, unknown>;

/** The value of the first of these fields that the entry has. */
export const firstOf = (entry: Entry, fields: readonly string[]) =>
  fields.map((field) => entry[field]).find((value) => value !== undefined && value !== null && value !== '');

/** Puts a chosen entry in front of the history, unless it is already there. */
export function withChosen<One extends Entry>(history: One[], entry: One, key: readonly string[], most = 11) {
  const field = key.find((name) => firstOf(entry, [name]) !== undefined);
  if (field && history.some((known) => known[field] === entry[field])) return history;
  return [entry, ...history].slice(0, most);
}
