/*
 * Checks how a filter, a kind of house and ids found by name end up together in one list query.
 */
import { noFilter } from '../filters/houseFilter';
import { pickQuery } from './pickQuery';

const office = { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' } as const;
const shopForSale = { leaseTypeEnum: 'SALE', actualUseEnum: 'SHOP' } as const;
const price = { kind: 'unit', min: 2, max: 3 } as const;

// Only the listed fields are compared, so a query may contain more. The same price of 2 to 3 stays
// as it is for rent, but is multiplied by 10,000 for sale.
it.each([
  [office, { price }, { minUnitPrice: 2, maxUnitPrice: 3, roomStatusEnums: ['RENT'] }],
  [office, {}, { actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'] }],
  [shopForSale, { price }, { minUnitPrice: 20_000, maxUnitPrice: 30_000, roomStatusEnums: ['SALE'] }],
  [
    shopForSale,
    { more: { noProtectRoom: true, protectRoom: true } },
    { protectRoom: false, roomPropertyEnum: 'PERSONAL', primaryAgent: false, actualUseEnumList: ['SHOP'] },
  ],
])('queries %o with %o', (kind, filter, query) =>
  expect(pickQuery({ ...noFilter, ...filter }, kind, { gardenIds: ['1'] })).toMatchObject({
    ...query,
    gardenIds: ['1'],
  }),
);
