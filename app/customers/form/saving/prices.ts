import type { CustomerDemand, CustomerOrder } from '../../../domain/customers/customerOrder';
import { priceUnit, yuanIn } from '../../../domain/customers/customerPrices';
import type { CustomerForm } from '../customerForm';

export const sizes = ['minArea', 'maxArea', 'minWorkStation', 'maxWorkStation'] as const;
export const totals = ['minTotalRent', 'maxTotalRent'] as const;
export const units = ['minUnitRent', 'maxUnitRent'] as const;

type Range = [least: string, most: string];

/** Fills a missing bound with the other one. */
export const withBothBounds = ([least, most]: Range): Range => [least || most, most || least];

/** Two decimals, and more for small prices: in 万元 a ㎡ may cost less than 0.01. */
function rounded(value: number) {
  if (!isFinite(value) || value <= 0) return '';
  const decimals = Math.max(2, 3 - Math.floor(Math.log10(value)));
  return value.toFixed(Math.min(decimals, 20)).replace(/\.?0+$/, '');
}
const numbers = (range: Range) => withBothBounds(range).map(Number);

export const priceUnitOf = (form: Partial<CustomerForm>, kind: 'total' | 'unit') =>
  priceUnit(form as Pick<CustomerDemand, 'intentionType'>, kind);

type Prices = Pick<CustomerDemand, (typeof totals | typeof units)[number]> &
  Pick<CustomerOrder, 'orderPriceEnum'>;

/**
 * The prices that the broker has entered (0 totals, 1 unit prices). If both or none are there, those that the
 * form shows, or that the office knows to be entered.
 */
export function enteredPrice(prices: Prices) {
  const hasTotal = totals.some((name) => prices[name]);
  const hasUnit = units.some((name) => prices[name]);
  return hasTotal === hasUnit ? (prices.orderPriceEnum ?? 0) : hasTotal ? 0 : 1;
}

/** Adds the prices that the broker didn't enter, worked out from the size. */
export function pricesOf(form: CustomerForm) {
  const { minTotalRent, maxTotalRent, minUnitRent, maxUnitRent } = form;
  const entered = { minTotalRent, maxTotalRent, minUnitRent, maxUnitRent };
  const [small, large] = numbers(
    form.intentionType === 'SHARE'
      ? [form.minWorkStation, form.maxWorkStation]
      : [form.minArea, form.maxArea],
  );
  if (!large) return entered;

  const yuan = yuanIn(form as Pick<CustomerDemand, 'businessSegmentsEnum'>);
  const worth = yuan.total / yuan.unit;
  if (form.orderPriceEnum === 0) {
    if (!minTotalRent && !maxTotalRent) return entered;
    const [low, high] = numbers([minTotalRent, maxTotalRent]);
    // A lone total gives the lowest unit price for the largest size and the highest for the smallest.
    const isOne = !minTotalRent || !maxTotalRent;
    const units = (isOne ? [low / large, high / small] : [low / small, high / large]).map(
      (unit) => unit * worth,
    );
    return { ...entered, minUnitRent: rounded(Math.min(...units)), maxUnitRent: rounded(Math.max(...units)) };
  }
  if (!minUnitRent && !maxUnitRent) return entered;
  const [low, high] = numbers([minUnitRent, maxUnitRent]);
  return {
    ...entered,
    minTotalRent: rounded((low * small) / worth),
    maxTotalRent: rounded((high * large) / worth),
  };
}
