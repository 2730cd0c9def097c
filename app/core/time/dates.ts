const pad = (run: string, value: number) => (run.length > 1 ? String(value).padStart(2, '0') : String(value));

type Time = Date | string | number | null | undefined;

const isMoment = (value: Exclude<Time, Date>) => typeof value === 'number' || /^\d{9,}$/.test(value ?? '');

/** Reads a time in ms, also as a text, or a text that begins with year, month and day, with anything between them. */
export function readDate(value?: Time) {
  if (value instanceof Date) return value;
  if (isMoment(value)) return new Date(Number(value));
  const [year, month, day, hour = 0, minute = 0, second = 0] = (String(value ?? '').match(/\d+/g) ?? []).map(
    Number,
  );
  return day ? new Date(year, month - 1, day, hour, minute, second) : undefined;
}

/** A time of the office in ms. 0 if it has none, or none that can be read. */
export const momentOf = (time: Time) => readDate(time)?.getTime() || 0;

/** Replaces the first run of each letter: y, M, d, h (0 to 23), m, s, S, q (quarter) and w (weekday). */
export function formatDate(time: Time, pattern: string) {
  const date = readDate(time);
  if (!date || isNaN(date.getTime())) return '';

  const weekday = '日一二三四五六'[date.getDay()];
  return pattern
    .replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length))
    .replace(/w+/, (run) => ['', '周', '星期'][Math.min(run.length, 3) - 1] + weekday)
    .replace(/M+/, (run) => pad(run, date.getMonth() + 1))
    .replace(/d+/, (run) => pad(run, date.getDate()))
    .replace(/h+/, (run) => pad(run, date.getHours()))
    .replace(/m+/, (run) => pad(run, date.getMinutes()))
    .replace(/s+/, (run) => pad(run, date.getSeconds()))
    .replace(/q+/, (run) => pad(run, Math.floor(date.getMonth() / 3) + 1))
    .replace(/S/, () => String(date.getMilliseconds()));
}

const CHINA_IS_AHEAD = 8 * 3_600_000;

/**
 * The day at a time, as "2026-01-31", or null. Contracts go by China's days, wherever the phone is: their first and last
 * day are stored as midnight there. A written time is that of China already.
 */
export function contractDay(time: string | number | null) {
  if (!time) return null;
  if (!isMoment(time)) return formatDate(time, 'yyyy-MM-dd') || null;
  const date = new Date(Number(time) + CHINA_IS_AHEAD);
  return isNaN(date.getTime()) ? null : date.toISOString().slice(0, 10);
}

const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();

export const isToday = (time: number) => isSameDay(new Date(time), new Date());

const MINUTE = 60_000;

/** How long ago something was, if it was today; otherwise its date. */
export function handleDate(time: Time, now: number) {
  const date = readDate(time);
  if (!date) return '';
  const minutes = Math.floor((now - date.getTime()) / MINUTE);

  // Clocks differ: what seems to lie ahead has only just happened.
  if (minutes < 0) return '1分钟前';
  if (!isSameDay(date, new Date(now))) return formatDate(date, 'yyyy-MM-dd hh:mm');
  if (minutes >= 60) return `${Math.floor(minutes / 60)}小时前`;
  return minutes >= 5 ? `${minutes}分钟前` : '1分钟前';
}
