import type { Dice } from './invention/dice.ts';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * Sets the server to the time zone of the browser, which the browser version sends in a cookie: "today" has
 * to be the same day in both. Returns whether that has moved the clock.
 */
export function followClock(cookies = '') {
  const zone = /(?:^|; )zone=([A-Z][\w/+-]+)/.exec(cookies)?.[1];
  const before = new Date().getTimezoneOffset();
  if (zone && zone !== process.env.TZ) process.env.TZ = zone;
  return new Date().getTimezoneOffset() !== before;
}

const two = (number: number) => String(number).padStart(2, '0');

/** That many days from today, as "2026-01-31". */
export function day(offset = 0) {
  const date = new Date();
  date.setDate(date.getDate() + offset);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** That many days from today, as "2026-01-31 09:30:00". */
export const time = (offset = 0, hour = 9, minute = 30) => `${day(offset)} ${two(hour)}:${two(minute)}:00`;

/** As "2026-01-31 09:30". */
export function minuteOf(moment: number) {
  const date = new Date(moment);
  const days = [date.getMonth() + 1, date.getDate()].map(two);
  return `${[date.getFullYear(), ...days].join('-')} ${two(date.getHours())}:${two(date.getMinutes())}`;
}

/**
 * The same in a record that is kept. Each answer writes it anew, because only then is the time zone of whoever
 * reads it known. It is a text only for him: the office can't read it.
 */
export const whenRead = (moment: number, write = minuteOf) =>
  ({ toJSON: () => write(moment) }) as unknown as string;

/** Reads "2026-01-31 09:30" as milliseconds; `NaN` if it is no time. */
export const momentIn = (text: unknown) => new Date(String(text).replaceAll('-', '/')).getTime();

/** When that day ("2026-01-31") begins in China; `NaN` if it is no day. */
export const midnightInChina = (day: unknown) => Date.parse(String(day) + 'T00:00:00+08:00');

/** The hours of the day between which brokers work. */
const OPENS = 9;
const CLOSES = 19;
const WORKDAY = (CLOSES - OPENS) * HOUR;

/**
 * Moves an invented moment into working hours. The past stays past, in the same order. What lies ahead never comes
 * earlier, as somebody may have to answer it before. Only moments that haven't been moved keep their order: so what
 * follows from another moment is counted from that as it was (`cameIn` of houses and customers), and moved once.
 */
export function atWork(moment: number, now = Date.now()) {
  const midnight = new Date(moment).setHours(0, 0, 0, 0);
  const opens = midnight + OPENS * HOUR;
  const closes = midnight + CLOSES * HOUR;
  if (moment > now) return moment < opens ? opens : moment < closes ? moment : opens + DAY;
  // The last hour is for what would lie before the next morning's first one.
  const ends = Math.min(closes - HOUR, now);
  const isToday = midnight === new Date(now).setHours(0, 0, 0, 0);
  const share = (moment - midnight) / (isToday ? now - midnight || 1 : DAY);
  // The first hour of a day is too short for what was invented since midnight.
  return isToday && now <= opens + HOUR ? closes - DAY - HOUR + share * HOUR : opens + share * (ends - opens);
}

/** Invents a working moment between two others, which `atWork` has moved. */
export function momentBetween({ between }: Pick<Dice, 'between'>, from: number, until: number) {
  const firstMidnight = new Date(from).setHours(0, 0, 0, 0);
  const lastMidnight = new Date(until).setHours(0, 0, 0, 0);
  const opened = Math.ceil(from - firstMidnight) - OPENS * HOUR;
  const days = Math.round((lastMidnight - firstMidnight) / DAY);
  const closed = until - lastMidnight - OPENS * HOUR + days * WORKDAY;
  const worked = between(opened, Math.max(opened, closed - 1));
  return new Date(from).setHours(OPENS + 24 * Math.floor(worked / WORKDAY), 0, 0, worked % WORKDAY);
}

/** As "2026-01-31 09:30:00". */
export function now() {
  const date = new Date();
  return `${day()} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}
