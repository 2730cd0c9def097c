const two = (part: number) => String(part).padStart(2, '0');

/**
 * The time for messages of `today`, the day for older ones, with its time if `isWhole`. Empty if the time isn't known.
 */
export function timeText(time: number, today: number, isWhole = false) {
  if (!time) return '';
  const date = new Date(time);
  const clock = `${two(date.getHours())}:${two(date.getMinutes())}`;
  if (date.toDateString() === new Date(today).toDateString()) return clock;
  const day = `${two(date.getMonth() + 1)}-${two(date.getDate())}`;
  return isWhole ? `${day} ${clock}` : day;
}
