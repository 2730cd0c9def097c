import { unique } from './arrays';

/** A price with at most two decimals. In ten-thousands, 元 become 万元. */
export function bfcPrice(value: number | string | null | undefined, inTenThousands = false) {
  if (value === '' || value == null || isNaN(Number(value))) return '';
  const price = Number(value) / (inTenThousands ? 10_000 : 1);
  return String(Number(price.toFixed(2)));
}

type Amount = number | string | null | undefined;

/** The whole part of a figure. Empty for what isn't known. */
export const wholePart = (value: Amount) =>
  value === '' || value == null || isNaN(Number(value)) ? '' : String(Math.trunc(Number(value)));

/** What a badge has room for. */
export const upTo99 = (count: number) => (count > 99 ? '99+' : String(count));

/** A figure with what it counts, or nothing at all. */
export const withUnit = (figure: string, unit: string) => figure && figure + unit;

/** "80-300", or the one end that there is. 0 is none, and without any the text is empty. */
export function rangeText(
  low: Amount,
  high: Amount,
  write: (value: number) => string | number = String,
  to = '-',
) {
  const ends = [low, high].map(Number).filter(Boolean);
  return unique(ends.sort((one, other) => one - other).map((end) => write(end))).join(to);
}
