/** Reads year, month, day, hour and minute from a text, whatever stands between them, or a time in ms. */
export function readDate(value?: Date | string | number | null) {
  if (typeof value === 'number') return new Date(value);
  if (value instanceof Date) return value;
  const [year, month, day, hour = 0, minute = 0] = (value?.match(/\d+/g) ?? []).map(Number);
  return day ? new Date(year, month - 1, day, hour, minute) : undefined;
}
