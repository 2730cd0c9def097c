/** The time for messages of today, the day for older ones. Empty if the time isn't known. */
export function timeText(time: number) {
  if (!time) return '';
  const date = new Date(time);
  const isToday = date.toDateString() === new Date().toDateString();
  const [one, other, mark] = isToday
    ? [date.getHours(), date.getMinutes(), ':']
    : [date.getMonth() + 1, date.getDate(), '-'];
  return [one, other].map((part) => String(part).padStart(2, '0')).join(mark);
}
