import { readDate } from '../core/time/dates';

export const DAY = 86_400_000;

type Window = {
  /** The allowed range, in ms. */
  earliest?: number;
  latest?: number;
  /** Replace the usual texts, which compare with the current time. */
  tooEarly?: string;
  tooLate?: string;
};

/**
 * The message for a time that can't be chosen. Chosen times have no seconds, so the current minute counts as
 * past.
 */
export function timeFault(chosen: string, { earliest, latest, tooEarly, tooLate }: Window) {
  const time = readDate(chosen)?.getTime();
  if (time === undefined) return;
  if (earliest !== undefined && time < earliest) return tooEarly ?? '选择的时间不能小于当前时间';
  if (latest !== undefined && time > latest) return tooLate ?? '选择的时间不能大于当前时间';
}

/**
 * The last moment of the day after tomorrow. Viewings can't be reported to a building's agent further ahead.
 */
export function endOfReportDays(now = Date.now()) {
  const end = new Date(now);
  end.setDate(end.getDate() + 2);
  return end.setHours(23, 59, 59, 999);
}
