/*
 * Defines the sort orders and the lists of them that different pages offer. `sorts` is the single
 * source of texts and arrows, and `entries` copies them into lists in the order of its arguments.
 * The types are derived from the same data, so a new order needs a line in `sorts` before a list
 * can name it. `pickSortList` chooses between three of the lists.
 */
import type { LeaseType } from '../houses/houses.ts';

/**
 * `satisfies` checks the entries but keeps the exact keys, from which `RoomSort` is made. With a
 * plain `Record` annotation it would be just `string`.
 */
const sorts = {
  DEFAULT_SORT: ['默认排序'],
  NEW_EXPAND_ROOM: ['最新拓房'],
  NEW_FOLLOW: ['最新跟进'],
  GARDEN_SORT: ['楼盘排序'],
  MAX_TO_MIN_UPDATE_TIME: ['最近更新'],
  MIN_TO_MAX_PRODUCT_AMOUNT: ['产品数量从低到高', 'arrowup'],
  MAX_TO_MIN_PRODUCT_AMOUNT: ['产品数量从高到低', 'arrowdown'],
  MIN_TO_MAX_UNIT_PRICE: ['单价从低到高', 'arrowup'],
  MAX_TO_MIN_UNIT_PRICE: ['单价从高到低', 'arrowdown'],
  MIN_TO_MAX_PRICE: ['总价从低到高', 'arrowup'],
  MAX_TO_MIN_PRICE: ['总价从高到低', 'arrowdown'],
  MIN_TO_MAX_COVERED_AREA: ['面积从低到高', 'arrowup'],
  MAX_TO_MIN_COVERED_AREA: ['面积从高到低', 'arrowdown'],
  // For floors the arrows are the other way round than above.
  MAX_TO_MIN_FLOOR: ['楼层从高到低', 'arrowup'],
  MIN_TO_MAX_FLOOR: ['楼层从低到高', 'arrowdown'],
} satisfies Record<string, [label: string, icon?: 'arrowup' | 'arrowdown']>;

export type RoomSort = keyof typeof sorts;
type SortEntry<Sort> = Readonly<{ value: Sort; label: string; icon?: 'arrowup' | 'arrowdown' }>;
type SortIn<List extends readonly SortEntry<RoomSort>[]> = List[number]['value'];

/**
 * `Sort` is inferred as the union of the names passed in, so each list knows exactly which orders
 * it has. `HouseSort` and the other derived types depend on that.
 */
const entries = <Sort extends RoomSort>(...values: Sort[]) =>
  values.map((value): SortEntry<Sort> => {
    const [label, icon] = sorts[value];
    // `icon` is `undefined` for orders without an arrow, such as `DEFAULT_SORT`.
    return { value, label, icon };
  });

const prices = entries(
  'MIN_TO_MAX_UNIT_PRICE',
  'MAX_TO_MIN_UNIT_PRICE',
  'MIN_TO_MAX_PRICE',
  'MAX_TO_MIN_PRICE',
);
const areasAndFloors = entries(
  'MIN_TO_MAX_COVERED_AREA',
  'MAX_TO_MIN_COVERED_AREA',
  'MAX_TO_MIN_FLOOR',
  'MIN_TO_MAX_FLOOR',
);

export const SortInterval = [
  ...entries('DEFAULT_SORT', 'NEW_EXPAND_ROOM', 'NEW_FOLLOW', 'GARDEN_SORT'),
  ...prices,
  ...areasAndFloors,
];
/**
 * Twelve of the fifteen orders: the update time and the two product amounts are missing.
 */
export type HouseSort = SortIn<typeof SortInterval>;

/**
 * `SortInterval` without `NEW_EXPAND_ROOM` and `GARDEN_SORT`.
 */
export const invalidSortInterval = [...entries('DEFAULT_SORT', 'NEW_FOLLOW'), ...prices, ...areasAndFloors];

export const olderSortInterval = [...entries('DEFAULT_SORT'), ...prices, ...areasAndFloors];
/** Business centres have neither totals nor floors. */
export const centreSortInterval = entries(
  'DEFAULT_SORT',
  'MIN_TO_MAX_UNIT_PRICE',
  'MAX_TO_MIN_UNIT_PRICE',
  'MIN_TO_MAX_COVERED_AREA',
  'MAX_TO_MIN_COVERED_AREA',
);
export type CentreSort = SortIn<typeof centreSortInterval>;

/**
 * Has prices but no areas or floors, and is the only list with product amounts.
 */
export const ShareSortInterval = [
  ...entries('DEFAULT_SORT', 'NEW_EXPAND_ROOM', 'MAX_TO_MIN_UPDATE_TIME'),
  ...entries('MIN_TO_MAX_PRODUCT_AMOUNT', 'MAX_TO_MIN_PRODUCT_AMOUNT'),
  ...prices,
];
export type ProductSort = SortIn<typeof ShareSortInterval>;

/**
 * The page type is checked first, so invalid shared houses get `invalidSortInterval` and not the
 * list for shares.
 */
export function pickSortList(leaseType: LeaseType, pageType?: string) {
  if (pageType === 'invalidHouse') return invalidSortInterval;
  return leaseType === 'SHARE' ? ShareSortInterval : SortInterval;
}
