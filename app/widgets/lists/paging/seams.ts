import type { LoadedList, LoadedPage, Sight } from './loadedList';

/** Rows that stood at `place` may have moved up onto the page `page` after it had come. */
export type Seam = { page: number; place: number };

export const upToDate = <Row>({ rows, start, end }: LoadedList<Row>) => rows.slice(Math.max(start, 0), end);

/**
 * What successive pages add to the rows `held`. Others change the list between two pages: when rows have come above, the
 * next page repeats some, and when rows have gone, it lacks some. `count` tells how many there were before.
 */
export function newRows<Row>(
  pages: readonly LoadedPage<Row>[],
  held: readonly Row[],
  count: number,
  keyOf: Sight<Row>['keyOf'],
) {
  if (!keyOf) return { fresh: pages.flatMap(({ rows }) => rows) };

  const fresh: Row[] = [];
  let seam: Seam | undefined;
  for (const { number, rows, recordCount } of pages) {
    if (recordCount < count) seam = { page: number - 1, place: fresh.length };
    count = recordCount;
    const known = [...held, ...fresh].map(keyOf);
    const keys = new Set(known);
    // Keys that repeat tell no rows apart.
    const isTold = keys.size === known.length;
    fresh.push(...rows.filter((row) => !isTold || !keys.has(keyOf(row))));
  }
  return { fresh, seam };
}

/**
 * Puts in the rows that have moved up onto the page at the seam: where they stood, or just below what the broker sees if
 * he would miss them there.
 */
export function withMoved<Row, List extends LoadedList<Row>>(
  list: List,
  rows: readonly Row[],
  { last, keyOf = () => '' }: Sight<Row>,
): List {
  const held = new Set(upToDate(list).map(keyOf));
  const moved = rows.filter((row) => !held.has(keyOf(row)));
  const { end, seam } = list;
  const place = Math.min(Math.max(seam?.place ?? 0, last + 1), end);
  return {
    ...list,
    rows: [
      ...list.rows.slice(0, place),
      ...moved,
      ...list.rows.slice(place, end),
      ...list.rows.slice(end + moved.length),
    ],
    end: end + moved.length,
    seam: undefined,
  };
}
