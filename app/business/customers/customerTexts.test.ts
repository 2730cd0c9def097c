/*
 * Pins down the texts that lists and details show about a customer, together with the price units
 * and the rule for viewing plans. The tables share a few small base orders and spread changes over
 * them, so that a case shows only what matters to it. Areas and prices are checked in both styles,
 * the tight one of rows and the default one of details.
 */
import type { CustomerDemand, CustomerListRecord, CustomerOrder } from '../../domain/customers/customerOrder';
import { priceUnit } from '../../domain/customers/customerPrices';
import { areaText, businessTypeText, canHavePlan, demandSummary, priceText, stateTag } from './customerTexts';

/**
 * The base of most cases. It has neither prices nor areas, so a case that spreads it starts with
 * empty texts for both.
 */
const lease: CustomerDemand = {
  businessSegmentsEnum: 'LEASE',
  newRequirementTypeEnumDesc: '写字楼',
  intentionType: 'NORMAL',
};
const sale: CustomerDemand = { businessSegmentsEnum: 'TRANSACTION' };

it.each<[string, CustomerDemand, string]>([
  ['a lease', lease, '租写字楼'],
  ['a shop to buy, kind unknown', { businessSegmentsEnum: 'SALE_SHOP' }, '买'],
  [
    'a new house',
    {
      businessSegmentsEnum: 'SALE_NEW_HOUSE',
      businessSegmentsEnumDesc: '买新房',
      newRequirementTypeEnumDesc: '写字楼',
    },
    '买新房(写字楼)',
  ],
  ['anything else', { businessSegmentsEnum: 'NEW_HOUSE' }, ''],
])('names the kind of deal: %s', (_, order, text) => expect(businessTypeText(order)).toBe(text));

// Covers an open upper limit (-1), equal limits that are written differently ('200' and '200.00'
// give one number), a missing limit and none at all.
it.each<[CustomerDemand, row: string, detail: string]>([
  [{ minArea: 100, maxArea: 300 }, '100~300m²', '100-300平米'],
  [{ minArea: 500, maxArea: -1 }, '500m²以上', '500平米以上'],
  [{ minArea: '200', maxArea: '200.00' }, '200m²', '200平米'],
  [{ minArea: null, maxArea: 80 }, '80m²', '80平米'],
  [{}, '', ''],
])('shows the area of %j', (order, row, detail) => {
  expect(areaText(order, 'row')).toBe(row);
  expect(areaText(order)).toBe(detail);
});

/**
 * Still a lease by its segment; the requirement type alone changes its units and rules out a plan.
 */
const factory: CustomerDemand = { ...lease, requirementTypeEnum: 'FACTORY' };
const share: CustomerDemand = { ...lease, intentionType: 'SHARE' };
// Total budgets go before unit prices, and `minPrice` and `maxPrice` stand in for a missing total.
// In "no total", the 0 counts as not given, so the total text is empty and the limit of 90 for
// each ㎡ is shown instead.
it.each<[string, CustomerDemand, row: string, detail: string]>([
  ['a rent', { ...lease, minTotalRent: 5000, maxTotalRent: 8000 }, '5000~8000元/月', '5000-8000元/月'],
  ['of a list', { ...lease, minPrice: 5000, maxPrice: 8000 }, '5000~8000元/月', '5000-8000元/月'],
  ['the wrong way round', { ...sale, minPrice: 300, maxPrice: 200 }, '200~300万元', '200-300万元'],
  ['the same twice', { ...sale, minTotalRent: 300, maxTotalRent: 300 }, '300万元', '300万元'],
  ['one bound', { ...lease, minUnitRent: 80.5, maxUnitRent: '' }, '80.5元/m²·月', '80.5元/平·月'],
  ['no total', { ...lease, minTotalRent: 0, maxUnitRent: 90 }, '90元/m²·月', '90元/平·月'],
  ['seats', { ...share, minUnitRent: 800, maxUnitRent: 1200 }, '800~1200元/位月', '800-1200元/位·月'],
  ['a shared office', { ...share, minTotalRent: 9000 }, '9000元/月', '9000元/月'],
  ['a factory to let', { ...factory, minTotalRent: 2 }, '2万元/月', '2万元/月'],
  ['by the day', { ...factory, minUnitRent: 2 }, '2元/m²·天', '2元/平·天'],
  ['none', lease, '', ''],
])('shows the price: %s', (_, order, row, detail) => {
  expect(priceText(order, 'row')).toBe(row);
  expect(priceText(order)).toBe(detail);
});

// These are the units without a style, which differ from those in the texts above: 元/㎡/月 here,
// 元/平·月 in details. A factory for sale is priced as a sale and not as a factory, and so is an
// order that says nothing about itself.
it.each<[CustomerDemand, total: string, unit: string]>([
  [lease, '元/月', '元/㎡/月'],
  [{ businessSegmentsEnum: 'RENT_SHOP' }, '元/月', '元/㎡/月'],
  [share, '元/月', '元/位/月'],
  [factory, '万元/月', '元/㎡/天'],
  [{ businessSegmentsEnum: 'SALE_FACTORY', requirementTypeEnum: 'FACTORY' }, '万元', '万元/㎡'],
  [{}, '万元', '万元/㎡'],
])('has one price unit for %j', (order, total, unit) => {
  expect(priceUnit(order, 'total')).toBe(total);
  expect(priceUnit(order, 'unit')).toBe(unit);
});

it("sums up the customer's wishes", () => {
  const order = { ...lease, regionName: '不限', minArea: 100, maxArea: 300, minPrice: 5000, maxPrice: 8000 };
  expect(demandSummary(order as CustomerListRecord)).toBe('租写字楼/区域不限/100~300m²/5000~8000元/月');
  // A least area of 0 leaves out the whole area, even though there is an upper limit of 200. The
  // missing region and price leave no stray slashes.
  expect(demandSummary({ ...lease, minArea: 0, maxArea: 200 } as CustomerListRecord)).toBe('租写字楼');
});

it("shows the broker's progress with a customer", () => {
  // The cast lets a case give just the fields that `stateTag` reads.
  const tag = (order: Partial<CustomerOrder>) => stateTag(order as CustomerOrder);
  const following = { orderFollowTypeEnum: 'FOLLOWING', orderFollowTypeEnumDesc: '跟进中' } as const;
  const talking = { orderFollowStatusEnum: 'TALKING', orderFollowStatusEnumDesc: '谈单' } as const;
  expect(tag(following)).toEqual({ text: '跟进中', isOver: false });
  // The finer status replaces the general text only while the customer is being followed. With
  // `NO_NEED` below, the same status is ignored.
  expect(tag({ ...following, ...talking })).toEqual({ text: '谈单', isOver: false });
  const noNeed = { orderFollowTypeEnum: 'NO_NEED', orderFollowTypeEnumDesc: '无需求' } as const;
  expect(tag({ ...noNeed, ...talking })).toEqual({ text: '无需求', isOver: true });
});

// The factory fails by its requirement type although its segment, a lease, would allow a plan. The
// new house fails by its segment.
it('allows viewing plans only for offices and shops', () => {
  expect(canHavePlan(lease)).toBe(true);
  expect(canHavePlan(factory)).toBe(false);
  expect(canHavePlan({ businessSegmentsEnum: 'RENT_NEW_HOUSE' })).toBe(false);
});
