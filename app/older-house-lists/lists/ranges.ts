/*
 * Holds the price and area ranges that the filters offer for each sort of list, and turns a chosen
 * range into a tab label or a fault message. A list's lease and page type select the kinds of
 * price. The chosen range then refers back to one of them by its kind, from which the label takes
 * its unit. Brief lists follow their own rules for labels and faults.
 */
import { DemandUnitPriceInterval, type Interval, intervals } from '../../domain/filters/intervals';
import { areaFault, priceFault } from '../../widgets/filters/ranges/namedFaults';
import type { RangeKind } from '../../widgets/filters/ranges/RangeFields';
import { type Bound, isWrongOrder, type RangeChoice } from '../../widgets/filters/ranges/rangeRules';
import type { ListedHouses } from './houseKinds';
import type { PriceChoice } from './houseQuery';

type PriceKind = RangeKind<NonNullable<PriceChoice['kind']>>;

const unit = (of: string, chips: readonly Interval[]): PriceKind => ({
  kind: 'unit',
  title: '按单价',
  unit: of,
  placeholders: ['最低单价', '最高单价'],
  chips,
});
const total = (of: string, chips: readonly Interval[]): PriceKind => ({
  kind: 'total',
  title: '按总价',
  unit: of,
  placeholders: ['最低总价', '最高总价'],
  chips,
});

/**
 * The numbers count single yuan while most labels count in 万, ten thousand: 5000 goes with
 * 0.5-1万元/月. They must rise from pair to pair, as the labels do.
 */
const monthlyTotal = total(
  '元/月',
  intervals(
    [0, '5000元/月以下'],
    [5000, '0.5-1万元/月'],
    [10000, '1-2万元/月'],
    [20000, '2-3万元/月'],
    [30000, '3-5万元/月'],
    [50000, '5-10万元/月'],
    [100000, '10万元/月以上'],
  ),
);

const toLet = [unit('元/㎡/月', DemandUnitPriceInterval), monthlyTotal];

/**
 * Both sets count in 万, unlike the rent prices, so 200 here stands for 200万.
 */
const forSale = [
  unit(
    '万/㎡',
    intervals([0, '2万/㎡以下'], [2, '2-3万/㎡'], [3, '3-4万/㎡'], [4, '4-5万/㎡'], [5, '5万/㎡以上']),
  ),
  total(
    '万',
    intervals(
      [0, '200万以下'],
      [200, '200-300万元'],
      [300, '300-500万元'],
      [500, '500-800万元'],
      [800, '800-1200万元'],
      [1200, '1200-2000万元'],
      [2000, '2000-5000万元'],
      [5000, '5000万元以上'],
    ),
  ),
];

const ofCentres: PriceKind[] = [
  {
    kind: 'station',
    title: '按单价',
    unit: '元/工位/月',
    placeholders: ['最低单价', '最高单价'],
    chips: intervals(
      [0, '1000元/工位/月以下'],
      [1000, '1000-2000元/工位/月'],
      [2000, '2000-3000元/工位/月'],
      [3000, '3000元/工位/月以上'],
    ),
  },
  monthlyTotal,
];

/**
 * The lease is tested first, so a sale list of the page type BUSINESS_AREA gets the sale prices
 * and not those per workstation.
 */
export function pricesOf({ lease, pageType }: ListedHouses) {
  if (lease === 'SALE') return forSale;
  return pageType === 'BUSINESS_AREA' ? ofCentres : toLet;
}

export const areas: RangeKind<'area'>[] = [
  {
    kind: 'area',
    title: '面积',
    unit: '㎡',
    placeholders: ['最小面积', '最大面积'],
    chips: intervals(
      [0, '100㎡以下'],
      [100, '100~200㎡'],
      [200, '200~300㎡'],
      [300, '300~500㎡'],
      [500, '500~1000㎡'],
      [1000, '1000㎡以上'],
    ),
  },
];

/**
 * Expects at least one end to be set. With the word 元, 3 and 5 give 3-5元, 3 alone gives 3元以上, and
 * 5 alone gives 5元以下. A bound of 0 counts as set, because only the empty string means open.
 */
const fromTo = ({ min = '', max = '' }: RangeChoice, word: string) => {
  if (min !== '' && max !== '') return `${min}-${max}${word}`;
  return max === '' ? `${min}${word}以上` : `${max}${word}以下`;
};

/** The label of the tab for a range. `label` is that of the panel, and empty if nothing is chosen. */
export function rangeLabel(
  list: ListedHouses,
  kinds: readonly RangeKind[],
  choice: RangeChoice,
  label: string,
) {
  if (!label) return '';
  const { typed, min = '', max = '' } = choice;
  // A choice whose kind is not among the kinds takes the unit of the first one, so the kinds must
  // not be empty.
  const { kind, unit: word } = kinds.find((one) => one.kind === choice.kind) ?? kinds[0];
  if (list.isBrief) return typed ? fromTo(choice, word) : label;
  // Only sale prices leave here; the area of a sale list is labelled by the lines below like that
  // of a rent list.
  if (list.lease === 'SALE' && kind !== 'area') return saleLabel(choice, word);
  // Chosen ranges are shown as "min-max", even if one end is open.
  if (!typed) return `${min}-${max}${word}`;
  // A typed rent price is shown in plain 元, without the "per ㎡ and month" of its unit.
  return fromTo(choice, kind === 'area' ? word : '元');
}

function saleLabel({ typed, min = '', max = '' }: RangeChoice, word: string) {
  // Turns a lower bound of 0 into an open end, so 0 to 200 reads 200万以下 and not 0-200万.
  if (!typed) return fromTo({ min: min || '', max }, word);
  const isLone = min === '' || max === '';
  // Only a bound that stands alone gets four decimals: 2.5 without a maximum becomes 2.5000万以上,
  // while 2.5 to 3 stays 2.5-3万.
  const exact = (bound: Bound) => (isLone && bound !== '' ? Number(bound).toFixed(4) : bound);
  return fromTo({ min: exact(min), max: exact(max) }, word);
}

/** The message for a wrong range, if it is one. */
const plainFault = (range: readonly Bound[]) => {
  // An open end becomes 0, since Number('') is 0, and so passes the two checks that follow.
  const numbers = range.map((bound) => Number(bound ?? ''));
  if (numbers.some(isNaN)) return '请输入数字';
  // Zero itself is accepted; only numbers below it are refused.
  if (numbers.some((number) => number < 0)) return '请输入大于0的数字';
  if (isWrongOrder(range)) return '输入不合法';
};

export const areaFaultOf = ({ isBrief }: ListedHouses) => (isBrief ? areaFault : plainFault);
/**
 * The kind matters only for brief lists, where everything but total, even a missing kind, is
 * reported as a unit price.
 */
export const priceFaultOf =
  ({ isBrief }: ListedHouses) =>
  (range: readonly Bound[], kind?: string) =>
    isBrief ? priceFault(kind === 'total' ? '总价' : '单价')(range) : plainFault(range);
