/*
 * Holds the filter state of the outlet list and translates it into the fields of the paged
 * request. outletQuery joins the parts for place, product type, price, extras and sort order, then
 * lays the search result over them. The price and the product amounts each pick their field names
 * by kind, so one pair of inputs can fill different fields.
 */
import type { ShareTypes } from '../../business/houses/filters/houseFilter';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { OutletListQuery, OutletSort } from '../../domain/houses/outlets/outletQueries';
import { rangeQuery } from '../../widgets/filters/filterQuery';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { onePlaceQuery } from '../../widgets/filters/places/onePlace';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import type { PriceChoice } from '../filters/ranges';

export type OutletFilter = {
  position: FilterOption;
  types: ShareTypes;
  price: PriceChoice;
  more: FilterValues;
  sort: OutletSort;
};

/**
 * The starting state, in which neither type nor price is set and the default sort order still goes
 * into the query.
 */
export const noFilter: OutletFilter = {
  position: ANYWHERE,
  types: {},
  price: {},
  more: {},
  sort: 'DEFAULT_SORT',
};

/** The building or brand that a search has found. It limits the list. */
export type Found = Partial<Pick<OutletListQuery, 'gardenId' | 'brandId'>>;

/**
 * Later spreads win, so found must stay after the filters. A price of kind 'unit' with max '900'
 * gives maxUnitPrice 900; other kinds use minPrice and maxPrice.
 */
export const outletQuery = ({ position, types, price, more, sort }: OutletFilter, found: Found) => ({
  ...onePlaceQuery(position),
  ...typesQuery(types),
  ...rangeQuery(price, price.kind === 'unit' ? ['minUnitPrice', 'maxUnitPrice'] : ['minPrice', 'maxPrice']),
  vmrUnitPrice: !!more.vmrUnitPrice,
  shareOfficeAreas: more.shareOfficeAreas as readonly string[] | undefined,
  websiteSortEnum: sort,
  ...found,
  type: '网点分页查询接口',
});

const ways = { '': undefined, 2: 'STATION', 3: 'AREA' } as const;

/** Each kind of product has its own fields for the wanted amount. */
function typesQuery({ type, amountType = '', patternOffice, ...amount }: ShareTypes) {
  const range = { min: amount.minAmount, max: amount.maxAmount };
  const kind = { shareRoomTypeEnum: type };
  if (type === 'OPEN_STATION') {
    return { ...kind, ...rangeQuery(range, ['minOpenStationAmount', 'maxOpenStationAmount']) };
  }
  // Only this branch passes patternOffice on; for other types a leftover choice is dropped.
  if (type === 'PRIVATE_OFFICE') {
    const seats = rangeQuery(range, ['minPrivateStationAmount', 'maxPrivateStationAmount']);
    return { ...kind, ...seats, patternOffice };
  }
  // Customizable spaces and an unset type end here. amountType '3' with maxAmount '300' gives
  // customWay 'AREA' and customIntervalMax 300, whereas '2' gives 'STATION' and the seat fields.
  const customWay = ways[amountType];
  const seats = ['minCustomizableStationAmount', 'maxCustomizableStationAmount'] as const;
  const fields = customWay === 'STATION' ? seats : (['customIntervalMin', 'customIntervalMax'] as const);
  return { ...kind, customWay, ...rangeQuery(range, [...fields]) };
}
