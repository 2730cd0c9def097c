import type { Rows } from '../readRows';
import { newRows, type Seam, upToDate } from './seams';

export type LoadedPage<Row> = Rows<Row> & { number: number; isLast: boolean; loadedAt: number };

/**
 * The rows of a list as far as they have been loaded. When the list has changed, only the pages that the broker sees
 * are loaded again; the others follow when he comes near them.
 */
export type LoadedList<Row> = {
  rows: readonly Row[];
  /**
   * The pages that are up to date, and the places where their rows start and end. `start` is below 0 as long as rows
   * are missing at the top. `end` counts short and empty last pages as whole ones.
   */
  from: number;
  to: number;
  start: number;
  end: number;
  /** The number of rows on a full page. */
  size: number;
  /** Whether the list ends with page `to`. */
  isLast: boolean;
  /** How many rows the office had when page `to` came. */
  recordCount: number;
  /** Where rows may be missing. */
  seam?: Seam;
  /** When the list was last loaded anew, in ms. Pages that came later don't change it. */
  loadedAt: number;
};

export const nothingLoaded: LoadedList<never> = {
  rows: [],
  from: 1,
  to: 0,
  start: 0,
  end: 0,
  size: 1,
  isLast: false,
  recordCount: 0,
  loadedAt: 0,
};

/** What the broker sees of a list: the places of the first and the last row. */
export type Sight<Row> = {
  first: number;
  last: number;
  /** What tells rows apart. */
  keyOf?(row: Row): unknown;
};

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** What he sees, and half a page around it. A list that has just become shorter may still name a place below its end. */
function near({ rows, size }: LoadedList<unknown>, { first, last }: Sight<never>) {
  const end = Math.max(rows.length - 1, 0);
  return { top: Math.min(Math.max(first - size / 2, 0), end), bottom: Math.min(last + size / 2, end) };
}

/** Counts from the end, since pages that came later may have added fewer rows than they have. */
const pageAt = ({ to, end, size }: LoadedList<unknown>, place: number) =>
  Math.max(to + 1 + Math.floor((place - end) / size), 1);

/** The pages that the broker sees. */
export function pagesInSight(list: LoadedList<unknown>, sight: Sight<never>) {
  const { top, bottom } = near(list, sight);
  const first = sight.first ? pageAt(list, top) : 1;
  return range(first, Math.max(pageAt(list, bottom), first));
}

/** The pages near him that are out of date. */
export function pagesDue(list: LoadedList<unknown>, sight: Sight<never>) {
  const { rows, from, to, start, end, seam } = list;
  if (seam) return [seam.page];
  const { top, bottom } = near(list, sight);
  if (!rows.length) return [];
  if (bottom < start || top >= end) return pagesInSight(list, sight);
  if (from === 1 && start !== 0 && top <= Math.max(start, 0)) return [1];
  if (from > 1 && (top < start || !start)) return range(Math.min(pageAt(list, top), from - 1), from - 1);
  if (bottom >= end) return range(to + 1, Math.max(pageAt(list, bottom), to + 1));
  return [];
}

/** Puts successive pages into the list. With `isAnew` all others are out of date from now on. */
export function withPages<Row>(
  list: LoadedList<Row>,
  pages: readonly LoadedPage<Row>[],
  sight: Sight<Row>,
  isAnew = false,
): LoadedList<Row> {
  const last = pages[pages.length - 1];
  const [{ number: from }, { number: to, isLast, recordCount }] = [pages[0], last];
  const isBelow = !isAnew && from === list.to + 1;
  const isAbove = !isAnew && !isLast && to === list.from - 1;
  const held = isBelow || isAbove ? upToDate(list) : [];
  const { fresh, seam } = newRows(pages, held, isBelow ? list.recordCount : 0, sight.keyOf);

  // Pages take the places of as many old rows, though some may have come or gone at the top since: a list can't follow
  // what he sees if that moves far. The first page then comes once more and sets it right, which changes the number of
  // rows. Whenever that changes, the list looks for them everywhere.
  let place = sameAsBefore(list.rows, fresh, sight) ?? usualPlace(list, from);
  if (isAbove) place = list.start - fresh.length;
  if (isBelow) place = list.end;
  const below = isLast ? [] : list.rows.slice(Math.max(place + fresh.length, 0));
  if (from === 1 && (!isAnew || !sight.first)) place = 0;
  if (from > 1) place = Math.max(place, 0);
  const size = Math.max(list.size, ...pages.map(({ rows }) => rows.length));
  const missing = isLast ? pages.reduce((sum, { rows }) => sum + size - rows.length, 0) : 0;
  const end = place + fresh.length + missing;
  return {
    rows: [...list.rows.slice(0, Math.max(place, 0)), ...fresh.slice(Math.max(-place, 0)), ...below],
    ...(isBelow ? { from: list.from, start: list.start } : { from, start: place }),
    ...(isAbove
      ? { to: list.to, end: end + list.end - list.start, isLast: list.isLast, recordCount: list.recordCount }
      : { to, end, isLast, recordCount }),
    seam: seam && { ...seam, place: place + seam.place },
    size,
    loadedAt: isAnew ? pages[0].loadedAt : list.loadedAt,
  };
}

const usualPlace = ({ rows, to, end, size }: LoadedList<unknown>, page: number) =>
  Math.min(Math.max(end + (page - to - 1) * size, 0), rows.length);

/** The place with which the rows that the broker sees stay where they are, if they are still on these pages. */
function sameAsBefore<Row>(rows: readonly Row[], fresh: readonly Row[], { first, keyOf }: Sight<Row>) {
  if (!keyOf) return;
  const indexes = new Map(fresh.map((row, index) => [keyOf(row), index]));
  const indexAt = (place: number) => indexes.get(keyOf(rows[place])) ?? NaN;
  // A single row may have gone elsewhere. Two that still follow each other haven't.
  const known = range(first, rows.length - 2).find((place) => indexAt(place + 1) === indexAt(place) + 1);
  const start = known === undefined ? NaN : known - indexAt(known);
  return start <= first && first < start + fresh.length ? start : undefined;
}
