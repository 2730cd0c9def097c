import { formatDate } from '../../core/time/dates';

/** Two days as the server reads them, the last one included. */
export type Period = { startTime: string; endTime: string };

/** A choice of the phone's calendar, in milliseconds; some phones write them as digits. */
export type DateRange = { beginDate: number | string; endDate: number | string };

/** How many days back each period begins. Weeks begin on Mondays. */
export const periods = {
  昨日: () => 1,
  本周: (today: Date) => (today.getDay() + 6) % 7,
  本月: (today: Date) => today.getDate() - 1,
};
export type PeriodName = keyof typeof periods;

/** A day is counted when it is over, so a period ends with yesterday, unless it has only begun today. */
export function periodUntilNow(name: PeriodName, today: Date): Period {
  const begin = periods[name](today);
  return { startTime: dayBefore(today, begin), endTime: dayBefore(today, Math.min(begin, 1)) };
}

const dayBefore = (today: Date, count: number) =>
  formatDate(new Date(today.getFullYear(), today.getMonth(), today.getDate() - count), 'yyyy-MM-dd');

/** What the broker looks at: one of the periods, or days of his own choice. */
export type PeriodChoice = PeriodName | DateRange;

export const periodOf = (choice: PeriodChoice, today: number): Period =>
  typeof choice === 'string'
    ? periodUntilNow(choice, new Date(today))
    : {
        startTime: formatDate(Number(choice.beginDate), 'yyyy-MM-dd'),
        endTime: formatDate(Number(choice.endDate), 'yyyy-MM-dd'),
      };
