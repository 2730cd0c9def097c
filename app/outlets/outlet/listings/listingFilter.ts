/*
 * Holds the rules of the listing filter: its empty state, the sorts that fit a kind, the query
 * made from it and the labels of the kinds. withKind and sortsFor share one test for sorts by
 * seats, so a filter changed through withKind keeps no sort that sortsFor would hide.
 */
import { sumOf } from '../../../core/tool/numbers';
import { options } from '../../../domain/enumItems';
import type { ShareRoomType } from '../../../domain/houses/houseRecords';
import { shareRoomTypes } from '../../../domain/houses/houseRecords';
import { type ListingSort, listingSorts } from '../../../domain/houses/outlets/outletQueries';
import { rangeQuery } from '../../../widgets/filters/filterQuery';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import type { PriceChoice } from '../../filters/ranges';

export type ListingFilter = {
  type: ShareRoomType | '';
  price: PriceChoice;
  more: FilterValues;
  sort: ListingSort;
};

export const noFilter: ListingFilter = { type: '', price: {}, more: {}, sort: 'DEFAULT_SORT' };

/** Only private offices can be sorted by seats. */
const isBySeats = (sort: ListingSort) => sort.endsWith('STORAGE_STATION');

/**
 * Without a chosen kind the sorts by seats are left out too, as the list may then mix kinds.
 */
export const sortsFor = (type: ListingFilter['type']) =>
  options(listingSorts).filter(({ value }) => type === 'PRIVATE_OFFICE' || !isBySeats(value));

/** Changes the kind of product, and resets a sort that the new kind doesn't have. */
export const withKind = (filter: ListingFilter, type: ListingFilter['type']): ListingFilter => ({
  ...filter,
  type,
  sort: type !== 'PRIVATE_OFFICE' && isBySeats(filter.sort) ? 'DEFAULT_SORT' : filter.sort,
});

/**
 * The kind of price decides the names of the two bounds: "unit" fills minUnitPrice and
 * maxUnitPrice, and a missing kind counts as a total price. Of the further conditions only
 * havingVmrUnitPrice is sent, as false if it isn't set.
 */
export const listingQuery = (websiteId: string, { type, price, more, sort }: ListingFilter) => ({
  websiteId,
  pageSize: 4,
  requestType: '房源列表接口',
  type,
  ...rangeQuery(price, price.kind === 'unit' ? ['minUnitPrice', 'maxUnitPrice'] : ['minPrice', 'maxPrice']),
  havingVmrUnitPrice: !!more.havingVmrUnitPrice,
  shareRoomForWebsiteDetailSortEnum: sort,
});

type Amounts = readonly { type: string; amount: number }[] | null | undefined;

/** The kinds with their number of products, once it is loaded. Kinds without any come last. */
export function kindsWith(amounts: Amounts) {
  const kinds = [{ value: '' as const, label: '所有工位' }, ...options(shareRoomTypes)];
  if (!amounts) return kinds;
  // The entry for all kinds has an empty value and so adds up everything: amounts of 10 and 5 give
  // 15.
  const count = (value: string) =>
    sumOf(amounts.filter(({ type }) => !value || type === value).map(({ amount }) => amount));
  const counted = kinds.map(({ value, label }) => ({ value, label: `${label}(${count(value)})` }));
  // Both filters keep the order of the kinds, so only those with a count of zero move back.
  return [...counted.filter(({ value }) => count(value)), ...counted.filter(({ value }) => !count(value))];
}
