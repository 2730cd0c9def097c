import { formatDate } from '../../../core/time/dates';

/** First and last day as "2026-01-31", both included. */
export type VisitorPeriod = { minTime: string; maxTime: string };

const WEEK = 604_800_000;
const dayOf = (moment: number) => formatDate(moment, 'yyyy-MM-dd');

/** From the same weekday of last week until today. */
export const lastWeek = (today: number): VisitorPeriod => ({
  minTime: dayOf(today - WEEK),
  maxTime: dayOf(today),
});

export const periodQuery = ({ minTime, maxTime }: VisitorPeriod) => ({
  interactStartTime: `${minTime} 00:00:00`,
  interactEndTime: `${maxTime} 23:59:59`,
});

export const periodText = ({ minTime, maxTime }: VisitorPeriod) => `${minTime} 至 ${maxTime}`;
