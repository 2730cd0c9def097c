export type DateRange = readonly (string | undefined)[];

export type DateRangeRules = {
  /** A single date isn't enough. */
  required?: boolean;
  missingText?: string;
  anyOrder?: boolean;
};

export const isWrongDateOrder = ([start, end]: DateRange) =>
  !!start && !!end && start.slice(0, 10) > end.slice(0, 10);

/** Returns what is wrong with a range of dates, or undefined. */
export function dateRangeFault(
  range: DateRange,
  { required = true, missingText, anyOrder }: DateRangeRules = {},
) {
  const [start, end] = range;
  if (required && start && !end) return missingText ?? '请选择结束时间';
  if (required && end && !start) return missingText ?? '请选择开始时间';
  if (!anyOrder && isWrongDateOrder(range)) return '开始时间不应大于结束时间';
}
