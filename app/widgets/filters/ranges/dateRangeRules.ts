export type DateRange = readonly (string | undefined)[];

export const isWrongDateOrder = ([start, end]: DateRange) =>
  !!start && !!end && start.slice(0, 10) > end.slice(0, 10);

/** What is wrong with a range of dates, if anything. With `required` one date demands the other. */
export function dateRangeFault(range: DateRange, required = true) {
  const [start, end] = range;
  if (required && start && !end) return '请选择结束时间';
  if (required && end && !start) return '请选择开始时间';
  if (isWrongDateOrder(range)) return '开始时间不应大于结束时间';
}
