import { formatDate } from '../../../core/time/dates';

const DAY = 86_400_000;

const midnight = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** Today's number in its year; 1 January is 1. */
function dayOfYear(today: Date) {
  const newYear = new Date(today.getFullYear(), 0, 1);
  // Where clocks change, a day may have an hour more or less.
  return Math.round((midnight(today) - newYear.getTime()) / DAY) + 1;
}

/** When a message came, as shortly as it can be told. It counts the hours since then, not the days of the calendar. */
export function filterTime(time: number | null | undefined, now: number) {
  if (!time) return '';
  const days = (now - time) / DAY;
  if (days <= 1) return formatDate(time, 'hh:mm');
  if (days <= 2) return '昨天' + formatDate(time, 'hh:mm');
  return formatDate(time, days < dayOfYear(new Date(now)) ? 'MM-dd' : 'yyyy-MM-dd');
}
