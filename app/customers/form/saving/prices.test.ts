/*
 * Checks how missing prices are worked out from the size, and which kind of price counts as
 * entered. Each row of the table overrides the lease defaults and names only the prices that it
 * expects to be worked out.
 */
import type { CustomerForm } from '../customerForm';
import { formWith } from '../testing/forms';
import { enteredPrice, pricesOf } from './prices';

const lease = { businessSegmentsEnum: 'LEASE', intentionType: 'NORMAL' };

// With one total of 10000 for 100 to 300 ㎡, the unit prices are 10000 / 300 = 33.33 and 10000 /
// 100 = 100. The sale gives 100 / 30000, which keeps six decimals because two would round it to 0.
it.each<[string, Partial<CustomerForm>, object]>([
  [
    'ranges',
    { minArea: '100', maxArea: '200', minTotalRent: '10000', maxTotalRent: '30000' },
    { minUnitRent: '100', maxUnitRent: '150' },
  ],
  [
    'one total',
    { minArea: '100', maxArea: '300', maxTotalRent: '10000' },
    { minUnitRent: '33.33', maxUnitRent: '100' },
  ],
  [
    'a least area and price',
    { orderPriceEnum: 1, minArea: '100.5', minUnitRent: '80' },
    { minTotalRent: '8040', maxTotalRent: '8040' },
  ],
  [
    'a factory, by the day',
    { requirementTypeEnum: 'FACTORY', minArea: '1000', minTotalRent: '3' },
    { minUnitRent: '1', maxUnitRent: '1' },
  ],
  [
    'seats',
    { intentionType: 'SHARE', minWorkStation: '10', minTotalRent: '9000' },
    { minUnitRent: '900', maxUnitRent: '900' },
  ],
  [
    'a cheap sale, in 万元',
    { businessSegmentsEnum: 'TRANSACTION', minArea: '30000', minTotalRent: '100', maxTotalRent: '90000' },
    { minUnitRent: '0.003333', maxUnitRent: '3' },
  ],
  ['no size', { minTotalRent: '9000' }, { minUnitRent: '', maxUnitRent: '' }],
])('works out the other prices from %s', (_, part, prices) =>
  expect(pricesOf(formWith({ ...lease, ...part }))).toMatchObject(prices),
);

it('counts the total that was entered, also behind an empty unit price', () => {
  expect(enteredPrice(formWith({ minTotalRent: '9000', orderPriceEnum: 1 }))).toBe(0);
  // With both kinds filled in, `orderPriceEnum` decides.
  expect(enteredPrice(formWith({ minTotalRent: '9000', minUnitRent: '90', orderPriceEnum: 1 }))).toBe(1);
});
