export type RowKey<Row> = keyof Row | ((row: Row, index: number) => string);

/** Rows move between pages while the broker reads, so the same one may come twice. Its key must not. */
export function keysOf<Row>(rows: readonly Row[], rowKey?: RowKey<Row>) {
  const taken = new Set<string>();
  return rows.map((row, index) => {
    const value = typeof rowKey === 'function' ? rowKey(row, index) : rowKey && row[rowKey];
    const key = String(value ?? index);
    const unique = taken.has(key) ? `${key} ${index}` : key;
    taken.add(unique);
    return unique;
  });
}
