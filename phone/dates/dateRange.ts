export type DateRange = { beginDate: number; endDate: number };
export type PartialRange = { begin?: number; end?: number };

/** The midnights of a month's days, with empty places before the first so that every week begins on a Monday. */
export function daysOf(year: number, month: number) {
  const before = (new Date(year, month, 1).getDay() + 6) % 7;
  const count = new Date(year, month + 1, 0).getDate();
  return [
    ...Array<undefined>(before).fill(undefined),
    ...Array.from({ length: count }, (_, day) => new Date(year, month, day + 1).getTime()),
  ];
}

/** The first tap begins a range, the second one completes it, in either direction. */
export function extended({ begin, end }: PartialRange, day: number): PartialRange {
  if (begin === undefined || end !== undefined) return { begin: day };
  return { begin: Math.min(begin, day), end: Math.max(begin, day) };
}

/** The app gives times as numbers or as their digits. */
export function midnightOf(time: number | string | undefined) {
  return time ? new Date(Number(time)).setHours(0, 0, 0, 0) : undefined;
}
