import { formatDate } from '../../core/time/dates';

/** The first and the last day, both included, as the server reads them. */
export type Period = { startTime: string; endTime: string };

/** The answer of the phone's calendar, in ms. Some phones send the numbers as text. */
export type DateRange = { beginDate: number | string; endDate: number | string };

/** How many days ago each period began. Weeks begin on Mondays. */
export const periods = {
  昨日: () => 1,
  本周: (today: Date) => (today.getDay() + 6) % 7,
  本月: (today: Date) => today.getDate() - 1,
};
export type PeriodName = keyof typeof periods;

/** Days are counted when they are over, so a period ends yesterday, unless it has only begun today. */
export function periodUntilNow(name: PeriodName, today: Date): Period {
  const begin = periods[name](today);
  return { startTime: dayBefore(today, begin), endTime: dayBefore(today, Math.min(begin, 1)) };
}

const dayBefore = (today: Date, count: number) =>
  formatDate(new Date(today.getFullYear(), today.getMonth(), today.getDate() - count), 'yyyy-MM-dd');

/** One of the periods, or days from the calendar. */
export type PeriodChoice = PeriodName | DateRange;

export const periodOf = (choice: PeriodChoice, today: number): Period =>
  typeof choice === 'string'
    ? periodUntilNow(choice, new Date(today))
    : {
        startTime: formatDate(Number(choice.beginDate), 'yyyy-MM-dd'),
        endTime: formatDate(Number(choice.endDate), 'yyyy-MM-dd'),
      };
