/** The time for messages of today, the day for older ones. */
export function timeText(time: number) {
  const date = new Date(time);
  const isToday = date.toDateString() === new Date().toDateString();
  const [one, other, mark] = isToday
    ? [date.getHours(), date.getMinutes(), ':']
    : [date.getMonth() + 1, date.getDate(), '-'];
  return [one, other].map((part) => String(part).padStart(2, '0')).join(mark);
}
