import { priceUnit } from '../../../business/customers/orderFacts';
import type { CustomerDemand } from '../../../domain/customers/customerOrder';
import { yuanIn } from '../../../domain/customers/customerPrices';
import type { CustomerForm } from '../customerForm';

type Range = [least: string, most: string];

/** Where one end is open, both get the same bound. */
export const closed = ([least, most]: Range): Range => [least || most, most || least];

/** To the hundredth, and a small price to four digits: in 万元 each ㎡ may cost less than a hundredth. */
function rounded(value: number) {
  if (!isFinite(value) || value <= 0) return '';
  const decimals = Math.max(2, 3 - Math.floor(Math.log10(value)));
  return value.toFixed(Math.min(decimals, 20)).replace(/\.?0+$/, '');
}
const numbers = (range: Range) => closed(range).map(Number);

/** The unit of what the broker enters */
export const priceUnitOf = (form: CustomerForm, kind: 'total' | 'unit') =>
  priceUnit(form as Pick<CustomerDemand, 'intentionType'>, kind);

/** The kind of price that counts: the one that is shown, unless only the other one was entered. */
export function enteredPrice(form: CustomerForm) {
  const hasTotal = !!(form.minTotalRent || form.maxTotalRent);
  const hasUnit = !!(form.minUnitRent || form.maxUnitRent);
  return hasTotal === hasUnit ? form.orderPriceEnum : hasTotal ? 0 : 1;
}

/** The prices with those that the broker didn't enter, as far as the size tells them. */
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
    // One total is the least for the largest size, and the most for the smallest.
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
