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

export const upTo99 = (count: number) => (count > 99 ? '99+' : String(count));

/** Empty if there is no figure. */
export const withUnit = (figure: string, unit: string) => figure && figure + unit;

/** Writes "80-300", or a single number if the other is missing or 0. Empty if both are. */
export function rangeText(
  low: Amount,
  high: Amount,
  write: (value: number) => string | number = String,
  to = '-',
) {
  const ends = [low, high].map(Number).filter(Boolean);
  return unique(ends.sort((one, other) => one - other).map((end) => write(end))).join(to);
}
