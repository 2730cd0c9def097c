import { formatDate, momentOf } from '../../../core/time/dates';

const DAY = 86_400_000;

const midnight = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** The number of the day in its year. 1 January is 1. */
function dayOfYear(today: Date) {
  const newYear = new Date(today.getFullYear(), 0, 1);
  // Rounded, because days on which clocks change have an hour more or less.
  return Math.round((midnight(today) - newYear.getTime()) / DAY) + 1;
}

/**
 * The time of a message, as short as possible. "昨天" means more than 24 hours ago, not the calendar day
 * before.
 */
export function filterTime(time: number | null | undefined, now: number) {
  const moment = momentOf(time);
  if (!moment) return '';
  const days = (now - moment) / DAY;
  if (days <= 1) return formatDate(time, 'hh:mm');
  if (days <= 2) return '昨天' + formatDate(time, 'hh:mm');
  return formatDate(time, days < dayOfYear(new Date(now)) ? 'MM-dd' : 'yyyy-MM-dd');
}
