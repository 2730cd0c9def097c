import type { LoadedList, LoadedPage, Sight } from './loadedList';

/** Rows that stood at `place` may have moved onto the page `page` after it had come: up, or down if that `isBelow`. */
export type Seam = { page: number; place: number; isBelow?: boolean };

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

/** Whether an old row just above those that are up to date isn't on the page that has come for it. */
export function hasMovedDown<Row>(
  list: LoadedList<Row>,
  fresh: readonly Row[],
  keyOf: NonNullable<Sight<Row>['keyOf']>,
) {
  const held = new Set(upToDate(list).map(keyOf));
  const old = list.rows.slice(0, Math.max(list.start, 0)).map(keyOf);
  const nearest = old.filter((key) => !held.has(key)).at(-1);
  return nearest !== undefined && !fresh.some((row) => keyOf(row) === nearest);
}

/**
 * Puts in the rows that have moved onto the page at the seam, in place of as many old ones: where they stood, or just
 * beyond what the broker sees if he is there already.
 */
export function withMoved<Row, List extends LoadedList<Row>>(
  list: List,
  seam: Seam,
  rows: readonly Row[],
  { first, last, keyOf = () => '' }: Sight<Row>,
): List {
  const { start, end } = list;
  const held = new Set(upToDate(list).map(keyOf));
  const moved = rows.filter((row) => !held.has(keyOf(row)));
  const top = Math.max(start, 0);
  const place = seam.isBelow
    ? Math.max(Math.min(seam.place, first), top)
    : Math.min(Math.max(seam.place, last + 1), end);
  const goneAbove = seam.isBelow ? Math.min(moved.length, top) : 0;
  const goneBelow = seam.isBelow ? 0 : moved.length;
  return {
    ...list,
    rows: [
      ...list.rows.slice(0, top - goneAbove),
      ...list.rows.slice(top, place),
      ...moved,
      ...list.rows.slice(place, end),
      ...list.rows.slice(end + goneBelow),
    ],
    start: start - goneAbove,
    end: end + moved.length - goneAbove,
    seam: undefined,
  };
}
