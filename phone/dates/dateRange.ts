export type DateRange = { beginDate: number; endDate: number };
/** The days that are chosen when the calendar opens, in ms or their digits. */
export type PresetRange = { [Side in keyof DateRange]?: number | string };
export type PartialRange = { begin?: number; end?: number };

/** Midnights of all days of a month. Empty places before the first make every week begin on a Monday. */
export function daysOf(year: number, month: number) {
  const before = (new Date(year, month, 1).getDay() + 6) % 7;
  const count = new Date(year, month + 1, 0).getDate();
  return [
    ...Array<undefined>(before).fill(undefined),
    ...Array.from({ length: count }, (_, day) => new Date(year, month, day + 1).getTime()),
  ];
}

/** The second tap may also be on an earlier day than the first. */
export function extended({ begin, end }: PartialRange, day: number): PartialRange {
  if (begin === undefined || end !== undefined) return { begin: day };
  return { begin: Math.min(begin, day), end: Math.max(begin, day) };
}

/** `time` may be a number of milliseconds or its digits. */
export function midnightOf(time: number | string | undefined) {
  return time ? new Date(Number(time)).setHours(0, 0, 0, 0) : undefined;
}
