/*
 * Checks which tabs a customer is offered and how wishes and filters are turned into each other.
 * The cases for prices matter most, since totals and unit prices change their units differently
 * for rent and sale. Demands are compared through the text that `planEntranceSetData` makes of
 * them, so these tests also depend on its wording.
 */
import { noFilter } from '../../business/houses/filters/houseFilter';
import type { BusinessSegment, RequirementType } from '../../domain/customers/customers';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import type { BusinessLeaseType } from '../../domain/viewings/viewingPlans';
import { demandOf, wishesOf } from './demand';
import { roomTabs, tabsFor } from './roomTabs';

/**
 * Taken by position, so a new order of `roomTabs` changes what these tests look at.
 */
const [officeToLet, officeForSale] = roomTabs;

// Each row holds the segment, the requirement, the kind of the stored plan and the expected tabs.
// The plan counts only if the requirement is null, and `SHARE` has no tab, so it narrows nothing.
// `RENT_SHOP` matches a single tab, which stays even against a requirement of `GARDEN`. A segment
// without tabs gives an empty text.
it.each<[BusinessSegment, RequirementType | null, BusinessLeaseType | undefined, string]>([
  ['LEASE', null, undefined, 'BUILDING_RENT,SHOP_RENT'],
  ['LEASE', 'GARDEN', undefined, 'BUILDING_RENT'],
  ['LEASE', 'SHOP', undefined, 'SHOP_RENT'],
  ['LEASE', null, 'SHOP_RENT', 'SHOP_RENT'],
  ['LEASE', null, 'SHARE', 'BUILDING_RENT,SHOP_RENT'],
  ['LEASE', 'SHOP', 'BUILDING_RENT', 'SHOP_RENT'],
  ['RENT_SHOP', 'GARDEN', 'BUILDING_RENT', 'SHOP_RENT'],
  ['TRANSACTION', 'GARDEN', undefined, 'BUILDING_SALE'],
  ['RENT_SHOP', 'SHOP', undefined, 'SHOP_RENT'],
  ['SALE_FACTORY', 'FACTORY', undefined, ''],
])('offers to %s with %s and a plan of %s: %s', (businessSegmentsEnum, requirementTypeEnum, plan, types) =>
  expect(
    tabsFor({ businessSegmentsEnum, requirementTypeEnum }, plan)
      .map(({ type }) => type)
      .join(),
  ).toBe(types),
);

/**
 * The maximum area of -1 means no upper bound: the first test expects `undefined` and a label with
 * the minimum alone.
 */
const order = {
  orderId: '7',
  intentionType: 'NORMAL',
  businessSegmentsEnum: 'LEASE',
  intentionRegionNames: '南山区',
  intentionRegionIds: '3',
  intentionBusinessAreaIds: '31',
  minArea: 1200,
  maxArea: -1,
  maxTotalRent: 45_000,
} as const;

it('looks for what the customer wants, with the price in the unit of the lists', () => {
  const { preset } = wishesOf(order, officeToLet.kind);
  expect(preset.values).toMatchObject({
    position: { value: 'quyu', children: [{ value: '3', children: [{ value: '31' }] }] },
    area: { min: 1200, max: undefined },
    price: { kind: 'total', min: undefined, max: 4.5 },
  });
  expect(preset.labels).toEqual({ position: '南山区', area: '1200以上', price: '4.5万元以下' });
});

it('takes the price of a customer with a factory for a day’s', () => {
  // The total is removed because it would win over the unit price. A daily 3 becomes 90, which is
  // 30 days.
  const factory = { ...order, requirementTypeEnum: 'FACTORY', maxTotalRent: null, maxUnitRent: 3 } as const;
  expect(wishesOf(factory, officeToLet.kind).preset.values.price).toMatchObject({ kind: 'unit', max: 90 });
});

// Each case is laid over the order above, whose maximum total of 45,000 remains unless the case
// replaces it. That is why 4.5 turns up where the total is used.
it.each([
  [
    'a lone price per ㎡, from which the total was worked out',
    { maxUnitRent: 90 },
    { kind: 'unit', max: 90 },
  ],
  [
    'the total that was entered, also if it gave a lone price per ㎡',
    { maxUnitRent: 90, orderPriceEnum: 0 },
    { kind: 'total', max: 4.5 },
  ],
  ['the total if there are both', { minUnitRent: 80, maxUnitRent: 90 }, { kind: 'total', max: 4.5 }],
  ['the total of seats', { intentionType: 'SHARE', maxUnitRent: 900 }, { kind: 'total', max: 4.5 }],
  ['no price of a single seat', { intentionType: 'SHARE', maxTotalRent: null, maxUnitRent: 900 }, {}],
] as const)('filters by %s', (_, prices, filter) => {
  const { price } = wishesOf({ ...order, ...prices }, officeToLet.kind).preset.values;
  // `toEqual` ignores undefined bounds, so the cases needn't list the missing minimum.
  expect(price).toEqual('kind' in filter ? { ...filter, typed: true } : {});
});

// Rent totals come back in yuan, 3 to 4.5 as 30000 to 45000, while a unit price of 80 stays as it
// is and sale prices remain in 万元.
it.each([
  [officeToLet, { kind: 'total', min: 3, max: 4.5 }, '南山区/商圈不限/30000~45000元/月'],
  [officeToLet, { kind: 'unit', min: 80 }, '南山区/商圈不限/80元/平·月以上'],
  [officeForSale, { kind: 'unit', min: 2, max: 3 }, '南山区/商圈不限/2~3万元/平'],
] as const)('takes the wishes of a missing customer from the filters: %#', (tab, price, text) => {
  // The region has a child but is chosen as a whole, so the text must say that its areas are
  // unlimited and not name the child.
  const region = { value: '3', label: '南山区', all: true, children: [{ value: '31', label: '后海' }] };
  const position = { ...noFilter.position, children: [region] };
  const demand = demandOf({ ...noFilter, position, price }, tab);
  expect(planEntranceSetData('add', demand).customerDemand).toBe(text);
});
