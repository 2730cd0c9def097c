/** For names that come from a request: `in` would also find inherited ones, such as "toString". */
export const hasEntry = <Table extends object>(table: Table, name: unknown): name is keyof Table & string =>
  typeof name === 'string' && Object.hasOwn(table, name);

export const entryIn = <Table extends object>(table: Table, name: unknown): Table[keyof Table] | undefined =>
  hasEntry(table, name) ? table[name] : undefined;
