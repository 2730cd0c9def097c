/** Whether a table has an entry under a name that a request brings. Every object also inherits names, such as "toString". */
export const hasEntry = <Table extends object>(table: Table, name: unknown): name is keyof Table & string =>
  typeof name === 'string' && Object.hasOwn(table, name);

/** What a table has under a name that a request brings. */
export const entryIn = <Table extends object>(table: Table, name: unknown): Table[keyof Table] | undefined =>
  hasEntry(table, name) ? table[name] : undefined;
