import { sameMeaning } from '../../../core/tool/sameMeaning';
import type { CustomerForm } from '../customerForm';
import { fromOrder } from '../sources/order';
import { priceUnitOf, sizes, totals, units } from './prices';

/**
 * A known customer's prices as they are stored, unless the broker has changed what was entered or the size. Worked out
 * again, the others could differ from what the customer has said.
 */
export function storedPrices(form: CustomerForm): Partial<CustomerForm> | undefined {
  if (!form.order) return undefined;
  const stored = fromOrder(form.order);
  const [entered, others] = stored.orderPriceEnum === 0 ? [totals, units] : [units, totals];
  const isKept = (name: (typeof sizes | typeof totals | typeof units)[number]) =>
    sameMeaning(form[name], stored[name]);
  const isSame =
    [...sizes, ...entered].every(isKept) &&
    // He may have changed a digit and put it back, which has emptied these.
    others.every((name) => !form[name] || isKept(name)) &&
    priceUnitOf(form, 'unit') === priceUnitOf(stored, 'unit');
  if (!isSame) return undefined;
  const prices = [...totals, ...units].map((name) => [name, stored[name] ?? '']);
  return { ...Object.fromEntries(prices), orderPriceEnum: stored.orderPriceEnum };
}
