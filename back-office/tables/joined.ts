/** Joins tables, and throws if two of them have the same name: one would silently hide the other. */
export function joined<Table extends object>(...tables: Table[]) {
  const all = {} as Table;
  for (const table of tables) {
    for (const name in table) {
      if (Object.hasOwn(all, name)) throw new Error(`Two tables have "${name}".`);
      all[name] = table[name];
    }
  }
  return all;
}
