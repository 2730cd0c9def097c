/*
 * Checks how `invalidLead` turns a lead into the fields of a customer: the masked number, the
 * copied places and the total rents. Cases spread a few fields over one base lead and compare only
 * the fields they are about, so others may be present in the result.
 */
import type { LeadForCustomer } from '../../domain/customers/customerSources';
import { invalidLead } from './invalidLead';

const lead = { clueId: '5', callerNumber: '13812345678' };
const seats = { intentionType: 'SHARE', minWorkStation: 4, maxWorkStation: 10, minPrice: 800 } as const;

it('masks the number, and puts places into the fields of a customer', () =>
  expect(
    invalidLead({ ...lead, regionId: '102', regionName: '南山区', area: 88, maxPrice: 0 }),
  ).toMatchObject({
    ...{ clueId: '5', callerNumber: '13*******78', regionId: '102' },
    ...{ intentionRegionIds: '102', intentionRegionNames: '南山区', minArea: '88', maxArea: '88' },
  }));

// Factors lose their fractions before they are multiplied: 100.6 and 80.9 give 100 × 80 = 8000.
// Seats give 4 × 800 = 3200 and 10 × 900 = 9000, whatever the area. A minimum of 0 still counts as
// given, because it is tested as the text '0'.
it.each<[string, Partial<LeadForCustomer>, object]>([
  [
    'both prices',
    { area: 100.6, minPrice: 80.9, maxPrice: 120 },
    { minTotalRent: '8000', maxTotalRent: '12000' },
  ],
  ['a minimum price', { area: 100, minPrice: 80 }, { minTotalRent: '8000', maxTotalRent: '8000' }],
  ['seats', { ...seats, area: 50, maxPrice: 900 }, { minTotalRent: '3200', maxTotalRent: '9000' }],
  [
    'a maximum price with seats that don’t count',
    { ...seats, intentionType: 'NORMAL', area: 50, minPrice: null, maxPrice: 900 },
    { minTotalRent: '45000', maxTotalRent: '45000' },
  ],
  [
    'a maximum price of 100 and a minimum of 0',
    { area: 10, minPrice: 0, maxPrice: 100 },
    { minTotalRent: '0' },
  ],
])('works out the totals from %s', (_, part, totals) =>
  expect(invalidLead({ ...lead, ...part })).toMatchObject(totals),
);

it('has no totals without a size, nor for a maximum price alone', () => {
  expect(invalidLead({ ...lead, minPrice: 80 })).not.toHaveProperty('minTotalRent');
  expect(invalidLead({ ...lead, area: 100, maxPrice: 80 })).not.toHaveProperty('minTotalRent');
});
