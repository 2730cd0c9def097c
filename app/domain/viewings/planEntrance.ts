/*
 * Turns what a customer is looking for into the starting data of a viewing plan: titles, a
 * readable line of demands, a room filter and the texts of its tabs. `planEntranceSetData` works
 * out all ranges once with `rangesOf` and hands them to `demandText` and `filterOf`, so that text
 * and filter rest on the same limits. The filter then depends on the intention: leases and shares
 * have their own, purchases have none.
 */
import type { CustomerDemand } from '../customers/customerOrder.ts';
import { priceUnit } from '../customers/customerPrices.ts';

type Bound = number | string | null | undefined;

/** The filter with which the lists of rooms open. Its fields depend on the customer's wishes. */
type PlanRoomFilter = Partial<{
  orderId: string;
  typeIndex: 'quyu';
  input: true;
  regionIds: readonly string[];
  businessAreaIds: readonly string[];
  gardenIds: readonly string[];
  websiteIds: readonly string[];
  /**
   * The number 0 if there is only an upper limit, an empty string if there is no limit at all.
   */
  minPrice: string | number;
  maxPrice: string;
  minUnitPrice: string | number;
  maxUnitPrice: string;
  /**
   * Leases set `unitType`, shares set `type`. Without any price, the first falls back to "unit"
   * and the second to "sum".
   */
  unitType: 'total' | 'unit';
  type: 'unit' | 'sum';
  minCoveredArea: string;
  maxCoveredArea: string;
  shareRoomTypeEnum: 'OPEN_STATION' | null;
  minOpenStationAmount: string;
  maxOpenStationAmount: string;
  roomDecorationEnum: string | null;
  businessSegmentsEnum: string | null;
  requirementTypeEnum: string | null;
}>;

/** Texts on the tabs of the filter bar, by the number of the tab. */
type TabTexts = Record<number, string>;

/** As in "100~200". If there is only one limit, just that. */
export function textCope(low: Bound, high: Bound) {
  // Missing or non-numeric bounds become empty, but a 0 becomes "0", which is truthy as text and
  // so survives the filter below.
  const texts = [low, high].map((bound) => (bound == null || isNaN(Number(bound)) ? '' : String(bound)));
  // Equal limits show once: 100 and 100 give "100". Two missing ones are equal, too, and give an
  // empty text.
  return texts[0] === texts[1] ? texts[0] : texts.filter(Boolean).join('~');
}

// Limits of 0 or -1 mean that there is none.
const asText = (bound: Bound) => (Number(bound) > 0 ? String(bound) : '');

/** A range, of which either limit may be missing. */
function rangeOf(min: Bound, max: Bound) {
  const high = asText(max);
  // With only an upper limit the range starts at 0, so 300 reads "0~300". Without any limit this
  // stays an empty string and the text is empty.
  const low = asText(min) || (high && 0);
  return { low, high, text: textCope(low, high), andMore: low && !high ? '以上' : '' };
}

function rangesOf(order: CustomerDemand) {
  // Rents and purchase prices share this range. Each limit is picked on its own, the rent first.
  const total = rangeOf(order.minTotalRent || order.minPrice, order.maxTotalRent || order.maxPrice);
  return {
    area: rangeOf(order.minArea, order.maxArea),
    stations: rangeOf(order.minWorkStation, order.maxWorkStation),
    total,
    // Only one kind of price is used: the total if there is one, otherwise the unit price.
    unit: total.text ? rangeOf('', '') : rangeOf(order.minUnitRent, order.maxUnitRent),
  };
}
type Ranges = ReturnType<typeof rangesOf>;

export const planTitleFor = (customer?: string | null) => `${customer ? customer + '的' : ''}看房方案`;

export type PlanEntranceRecord = ReturnType<typeof planEntranceSetData>;

/** What the screens for a viewing plan start with, from what the customer is looking for. */
export function planEntranceSetData(type: 'add' | 'update' = 'update', order: CustomerDemand) {
  const ranges = rangesOf(order);
  return {
    title: type === 'add' ? '创建看房方案' : '编辑看房方案',
    type,
    customerDemand: demandText(order, ranges),
    planTitle: planTitleFor(order.customerName),
    planStatus: order.planStatus,
    planId: order.planId,
    businessLeaseTypeEnum: order.businessLeaseTypeEnum,
    intentionType: order.intentionType || 'NORMAL',
    ...filterOf(order, ranges),
  };
}

function demandText(order: CustomerDemand, { area, unit, total }: Ranges) {
  // The wishes of a missing customer come from the filters, which know no segment.
  const segment = order.businessSegmentsEnum ?? (order.intentionType === 'SALE' ? 'TRANSACTION' : 'LEASE');
  // A copy, so that the derived segment only decides the unit of the prices. The filter still
  // passes on the segment of the order itself.
  const priced = { ...order, businessSegmentsEnum: segment };

  const { intentionRegionNames: regions, intentionBusinessAreaNames: businessAreas } = order;
  // Shown only if both names are known. Otherwise the value is empty and gets filtered out below.
  const places = regions && businessAreas && `${named('区域', regions)}/${named('商圈', businessAreas)}`;

  return [
    places,
    order.intentionWebsiteNames,
    order.intentionGardenNames,
    area.text && area.text + '平米' + area.andMore,
    unit.text && unit.text + priceUnit(priced, 'unit', 'detail') + unit.andMore,
    total.text && total.text + priceUnit(priced, 'total') + total.andMore,
    order.roomDecorationEnumDesc,
  ]
    .filter(Boolean)
    .join('/');
}

/**
 * "不限" alone wouldn't tell what is unlimited, so it becomes "区域不限" or "商圈不限".
 */
const named = (kind: string, names: string) => (names === '不限' ? kind + names : names);

function filterOf(order: CustomerDemand, ranges: Ranges): { data: PlanRoomFilter; navActionText: TabTexts } {
  if (order.intentionType === 'NORMAL' || order.intentionType === null) return leaseFilter(order, ranges);
  if (order.intentionType === 'SHARE') return shareFilter(order, ranges);
  // A purchase ends up here, with nothing to filter by and only the blank text of tab 5.
  return { data: {}, navActionText: tabTexts({}) };
}

/**
 * The lower area is taken without the 0 that ranges fill in: a maximum of 300 leaves
 * `minCoveredArea` empty, though the tab reads "0~300".
 */
function leaseFilter(order: CustomerDemand, ranges: Ranges) {
  const { area, unit, total } = ranges;
  const data: PlanRoomFilter = {
    ...commonFilter(order, ranges),
    gardenIds: idsOf(order.intentionGardenIds),
    minCoveredArea: asText(order.minArea),
    maxCoveredArea: area.high,
    unitType: total.text ? 'total' : 'unit',
    roomDecorationEnum: order.roomDecorationEnum,
  };
  const more = order.roomDecorationEnum && '更多';
  // At most one of the two prices has a text, since `rangesOf` empties the unit price when there
  // is a total.
  const texts = { 1: order.intentionRegionNames, 2: unit.text || total.text, 3: area.text, 4: more };
  return { data, navActionText: tabTexts(texts) };
}

function shareFilter(order: CustomerDemand, ranges: Ranges) {
  const { stations, unit, total } = ranges;
  const websiteIds = idsOf(order.intentionWebsiteIds);
  const data: PlanRoomFilter = {
    ...commonFilter(order, ranges),
    websiteIds,
    type: unit.text ? 'unit' : 'sum',
    shareRoomTypeEnum: stations.text ? 'OPEN_STATION' : null,
    minOpenStationAmount: asText(order.minWorkStation),
    maxOpenStationAmount: stations.high,
  };
  const navActionText = tabTexts({ 1: order.intentionRegionNames, 2: stations.text, 3: total.text });
  // Must follow `tabTexts`, which drops empty texts: the blank for tab 1 is set afterwards and
  // therefore stays.
  if (!websiteIds.length) return { data, navActionText };

  // Outlets already say where, so regions would only exclude some of them.
  return {
    data: { ...data, regionIds: [''], businessAreaIds: [''] },
    navActionText: { ...navActionText, 1: '' },
  };
}

const commonFilter = (order: CustomerDemand, { unit, total }: Ranges): PlanRoomFilter => ({
  orderId: order.orderId,
  typeIndex: 'quyu',
  input: true,
  regionIds: idsOf(order.intentionRegionIds),
  businessAreaIds: idsOf(order.intentionBusinessAreaIds),
  minPrice: total.low,
  maxPrice: total.high,
  minUnitPrice: unit.low,
  maxUnitPrice: unit.high,
  businessSegmentsEnum: order.businessSegmentsEnum,
  requirementTypeEnum: order.requirementTypeEnum,
});

/**
 * "3,4" gives ["3", "4"]. Missing, empty or unlimited ids give an empty list.
 */
const idsOf = (ids?: string | null) => (ids && ids !== '不限' ? String(ids).split(',') : []);

/**
 * Tabs without a text are left out, except tab 5, which is added last and is always blank.
 */
const tabTexts = (texts: Record<number, string | null | undefined>): TabTexts => ({
  ...(Object.fromEntries(Object.entries(texts).filter(([, text]) => text)) as TabTexts),
  5: '',
});
