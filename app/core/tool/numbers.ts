import { unique } from './arrays';

/** What the server tells of a number: it may come as a text. */
type Amount = number | string | null | undefined;

export const isFigure = (value: Amount): value is number | string =>
  value !== '' && value != null && !isNaN(Number(value));

/** Whether a price or a count is more than none. As a text, "0.00" would be true. */
export const isSome = (value: Amount): value is number | string => !!Number(value ?? 0);

/** Adds up. With "+" numbers that come as texts would be joined. */
export const sumOf = (amounts: readonly Amount[]) =>
  amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0), 0);

/** A price with at most two decimals. In ten-thousands, 元 become 万元. */
export function bfcPrice(value: Amount, inTenThousands = false) {
  if (!isFigure(value)) return '';
  const price = Number(value) / (inTenThousands ? 10_000 : 1);
  return String(Number(price.toFixed(2)));
}

/** The whole part of a figure. Empty for what isn't known. */
export const wholePart = (value: Amount) => (isFigure(value) ? String(Math.trunc(Number(value))) : '');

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
