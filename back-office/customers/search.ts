/*
 * Finds and sorts the customers for a list. `findCustomers` drops the rejected ones and those whom
 * the broker may not see, then tests the others against `rules`. `sorted` orders the result by one
 * of the `measures`. Both rely on ranges of a least and a most value, in which Infinity stands for
 * no limit and NaN for nothing known. Any comparison with NaN is false, which is how customers
 * without a value drop out of a filter.
 */
import { yuanIn } from '../../app/domain/customers/customerPrices.ts';
import type { CustomerListQuery } from '../../app/domain/customers/customerQueries.ts';
import type { OrderSort } from '../../app/domain/filters/customerFilters.ts';
import type { Asker, Fields } from '../answers.ts';
import { regions } from '../geography/cities.ts';
import { entryIn } from '../tables/entries.ts';
import { choicesIn, isFrom, isUntil, matcher, type Rules } from '../tables/matching.ts';
import type { Order } from './order.ts';
import { isLedBy, isPartner, isCustomerOf } from './whose.ts';

type Range = [least: number, most: number];

/** A missing end means no limit. If both are missing, no filter finds the customer. */
const range = (least: number | null, most: number | null): Range =>
  least == null && most == null ? [NaN, NaN] : [least ?? 0, most == null || most < 0 ? Infinity : most];

/**
 * 100 and null give [100, Infinity], and so do 100 and -1. Null and 200 give [0, 200].
 */
const areaOf = ({ minArea, maxArea }: Order) => range(minArea, maxArea);

/** In ㎡, or in seats of a shared office. */
export const sizeOf = (order: Order) =>
  order.intentionType === 'SHARE' ? range(order.minWorkStation, order.maxWorkStation) : areaOf(order);

/** In 元: altogether, and for each ㎡ or seat. */
export function pricesOf(order: Order) {
  const yuan = yuanIn(order);
  // NaN and Infinity survive the multiplication, so unknown and unlimited ends keep their meaning
  // in yuan.
  const inYuan = ([least, most]: Range, worth: number): Range => [least * worth, most * worth];
  return {
    total: inYuan(range(order.minTotalRent, order.maxTotalRent), yuan.total),
    unit: inYuan(range(order.minUnitRent, order.maxUnitRent), yuan.unit),
  };
}

/** One list sends totals in 元, the other 元/㎡ a month, in the same fields. Below this it is the latter. */
const LEAST_TOTAL = 3000;

function priceAsked(order: Order, { minPrice = 0, maxPrice = 0 }: Fields) {
  const { total, unit } = pricesOf(order);
  // The larger of the two prices decides, so both ends are compared in the same unit. 2000 to 5000
  // is taken as totals throughout, although 2000 alone would count as a unit price. A missing
  // price counts as 0.
  return Math.max(Number(minPrice), Number(maxPrice)) < LEAST_TOTAL ? unit : total;
}

const rules: Rules<Order, CustomerListQuery> = {
  orderFollowTypeEnum: (order, type) => order.orderFollowTypeEnum === type,
  orderRequirementTypeEnum: (order, type) => order.orderRequirementTypeEnum === type,
  orderRequirementTypeEnums: (order, types) => types.includes(order.orderRequirementTypeEnum),
  orderFollowStatusEnum: (order, status) => order.orderFollowStatusEnum === status,
  orderChannelEnum: (order, channel) => order.orderChannelEnum === channel,
  intoLineTypeEnum: (order, line) => order.intoLineTypeEnum === line,
  businessSegmentsEnum: (order, segment) => order.businessSegmentsEnum === segment,
  // The same field also carries the choice of shared customers, in capitals or not. That one
  // depends on the person who asks.
  customerTypeEnum: (order, type, _query, person) =>
    /^cooperation$/i.test(type) ? isPartner(order, person) : order.customerTypeEnum === type,
  // If the box isn't ticked, everyone passes, not just those who aren't shared.
  cooperation: (order, wanted, _query, person) => !wanted || isPartner(order, person),
  // Plans are only made for the broker's own customers.
  isRoomPlan: (order, wanted, _query, person) => !wanted || isCustomerOf(order, person),
  // For a plan of shared offices, the list asks for the kind OTHER.
  requirementTypeEnum: (order, type) =>
    type === 'OTHER' ? order.intentionType === 'SHARE' : order.requirementTypeEnum === type,

  // A customer who takes any region fits each region of his city. Otherwise the ids are split
  // before comparing: as plain text, 12,13 would also contain the id 1.
  regionId: (order, id) =>
    order.intentionRegionIds === '不限'
      ? regions.find((region) => region.id === id)?.cityCode === order.intentionCityCode
      : order.intentionRegionIds.split(',').includes(id),
  businessAreaId: ({ intentionBusinessAreaIds: wanted }, id) =>
    wanted === '不限' || wanted.split(',').includes(id),
  // Two ranges match if they overlap, so the least value asked for is held against the most that
  // he takes, and the other way round below. A customer for 100 to 200 ㎡ is found by 150 to 300,
  // but not by 201 to 300.
  minArea: (order, least) => areaOf(order)[1] >= Number(least),
  maxArea: (order, most) => areaOf(order)[0] <= Number(most),
  // The whole query is passed on, because `priceAsked` needs both prices to choose the unit.
  minPrice: (order, least, query) => priceAsked(order, query)[1] >= Number(least),
  maxPrice: (order, most, query) => priceAsked(order, query)[0] <= Number(most),
  // A missing call time counts as 0 here and as Infinity in the next rule, each time the far side
  // of the bound.
  minCallTime: ({ callTime }, date) => isFrom(callTime ?? 0, date),
  maxCallTime: ({ callTime }, date) => isUntil(callTime ?? Infinity, date),

  // Any part of a field will do, and capitals matter. The fields are tested one by one, so a text
  // can't match across two of them.
  keyword: (order, text) =>
    [
      order.customerName,
      order.orderPersonName,
      order.intentionRegionNames,
      order.intentionBusinessAreaNames,
      ...order.contacts.map(({ phone }) => phone),
    ].some((words) => words.includes(text)),
};

const matches = matcher(rules);

/** The customers that match the query, among those whom this broker may see. */
export function findCustomers({ office, person }: Asker, query: Fields) {
  // The query is parsed once, not again for each customer.
  const wanted = choicesIn(query);
  return office.customers.list.filter(
    (order) =>
      !order.rejectStatus &&
      (isCustomerOf(order, person) || isLedBy(office, order, person)) &&
      matches(order, wanted, person),
  );
}

/**
 * Cuts the direction off: MIN_TO_MAX_UNIT_PRICE leaves UNIT_PRICE. The record below must then have
 * an entry for each measure that the app can sort by.
 */
type MeasureOf<Sort> = Sort extends `${'MIN_TO_MAX' | 'MAX_TO_MIN'}_${infer Measure}` ? Measure : never;

const measures: Record<MeasureOf<OrderSort>, (order: Order) => number | null> = {
  // Without a follow-up, the time of creation counts.
  FOLLOW_TIME: ({ followUps, createTime }) => followUps[0]?.createTime ?? createTime,
  // Takes the upper end, or the lower one if there is no limit: [100, Infinity] sorts as 100. With
  // NaN at both ends nothing is found, and null marks the customer as having no value.
  COVERED_AREA: (order) => areaOf(order).findLast(isFinite) ?? null,
  UNIT_PRICE: (order) => pricesOf(order).unit.findLast(isFinite) ?? null,
  CONTRACT_EXPIRE: ({ contractExpireTime }) => contractExpireTime,
};

/** Newest first, unless the list asks for another order. Customers without the sorted value come last. */
export function sorted(orders: Order[], order?: OrderSort | null) {
  // Without an order, or with one of another form, all parts are undefined and the newest come
  // first.
  const [, direction, measured] = /^(MIN_TO_MAX|MAX_TO_MIN)_(.*)$/.exec(order ?? '') ?? [];
  const measure = entryIn(measures, measured);
  if (!measure) return orders.toSorted((one, other) => other.createTime - one.createTime);
  const sign = direction === 'MIN_TO_MAX' ? 1 : -1;
  // Falling order is reached by negation: 50 and 80 become -50 and -80, so 80 comes first. The
  // Infinity for a missing value isn't negated and thus stays last in both directions.
  const place = (each: Order) => {
    const value = measure(each);
    return value == null ? Infinity : sign * value;
  };
  // Compared, not subtracted: for two customers without a value, Infinity minus Infinity would be
  // NaN.
  return orders.toSorted((one, other) =>
    place(one) < place(other) ? -1 : place(one) > place(other) ? 1 : 0,
  );
}
