/** Reads a time in ms, or a text with year, month, day and perhaps hour and minute, with anything between them. */
export function readDate(value?: Date | string | number | null) {
  if (typeof value === 'number') return new Date(value);
  if (value instanceof Date) return value;
  const [year, month, day, hour = 0, minute = 0] = (value?.match(/\d+/g) ?? []).map(Number);
  return day ? new Date(year, month - 1, day, hour, minute) : undefined;
}
