/** The server's list, or an empty one if it sent something else. */
export const listOf = <Item>(rows: readonly Item[] | null | undefined) =>
  (Array.isArray(rows) ? rows : []) as Item[];
