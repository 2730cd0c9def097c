import { readDate } from '../widgets/dates/readDate';

export const DAY = 86_400_000;

type Window = {
  /** The first and the last moment that can be taken */
  earliest?: number;
  latest?: number;
  /** What the broker reads about a time outside. The usual texts speak of the current time. */
  tooEarly?: string;
  tooLate?: string;
};

/**
 * What speaks against a chosen time, if anything. A chosen time has no seconds, so the current minute lies before now.
 */
export function timeFault(chosen: string, { earliest, latest, tooEarly, tooLate }: Window) {
  const time = readDate(chosen)?.getTime();
  if (time === undefined) return;
  if (earliest !== undefined && time < earliest) return tooEarly ?? '选择的时间不能小于当前时间';
  if (latest !== undefined && time > latest) return tooLate ?? '选择的时间不能大于当前时间';
}

/** The last moment of the day after tomorrow: so far ahead a building's agent can be told of a viewing. */
export function endOfReportDays(now = Date.now()) {
  const end = new Date(now);
  end.setDate(end.getDate() + 2);
  return end.setHours(23, 59, 59, 999);
}
