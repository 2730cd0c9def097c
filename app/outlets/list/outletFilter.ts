import type { ShareTypes } from '../../business/houses/filters/houseFilter';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { OutletListQuery, OutletSort } from '../../domain/houses/outletQueries';
import { positionQuery, rangeQuery } from '../../widgets/filters/filterQuery';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import type { PriceChoice } from '../filters/ranges';

/** By what the broker narrows the list of outlets, tab by tab. */
export type OutletFilter = {
  position: FilterOption;
  types: ShareTypes;
  price: PriceChoice;
  more: FilterValues;
  sort: OutletSort;
};

export const noFilter: OutletFilter = {
  position: ANYWHERE,
  types: {},
  price: {},
  more: {},
  sort: 'DEFAULT_SORT',
};

/** A building or a brand that was searched for. */
export type Found = Partial<Pick<OutletListQuery, 'gardenId' | 'brandId'>>;

export const outletQuery = ({ position, types, price, more, sort }: OutletFilter, found: Found) => ({
  ...placeQuery(position),
  ...typesQuery(types),
  ...rangeQuery(price, price.kind === 'unit' ? ['minUnitPrice', 'maxUnitPrice'] : ['minPrice', 'maxPrice']),
  vmrUnitPrice: !!more.vmrUnitPrice,
  shareOfficeAreas: more.shareOfficeAreas,
  websiteSortEnum: sort,
  ...found,
  type: '网点分页查询接口',
});

/** One region or one line, with what is chosen inside it. */
function placeQuery(position: FilterOption) {
  const { regionIds, businessAreaIds, lineIds, metroStationIds } = {
    ...{ regionIds: [], businessAreaIds: [], lineIds: [], metroStationIds: [] },
    ...positionQuery(position),
  } as Record<string, string[]>;
  return { regionId: regionIds[0], businessAreaId: businessAreaIds[0], lineId: lineIds[0], metroStationIds };
}

const ways = { '': undefined, 2: 'STATION', 3: 'AREA' } as const;

/** Each kind of product has fields of its own for how much of it is wanted. */
function typesQuery({ type, amountType = '', patternOffice, ...amount }: ShareTypes) {
  const range = { min: amount.minAmount, max: amount.maxAmount };
  const kind = { shareRoomTypeEnum: type };
  if (type === 'OPEN_STATION') {
    return { ...kind, ...rangeQuery(range, ['minOpenStationAmount', 'maxOpenStationAmount']) };
  }
  if (type === 'PRIVATE_OFFICE') {
    const seats = rangeQuery(range, ['minPrivateStationAmount', 'maxPrivateStationAmount']);
    return { ...kind, ...seats, patternOffice };
  }
  const customWay = ways[amountType];
  const seats = ['minCustomizableStationAmount', 'maxCustomizableStationAmount'] as const;
  const fields = customWay === 'STATION' ? seats : (['customIntervalMin', 'customIntervalMax'] as const);
  return { ...kind, customWay, ...rangeQuery(range, [...fields]) };
}

/** What the tab says of a place: the first station with dots for the others, else the innermost name. */
export function placeLabel({ children: [place] = [] }: FilterOption) {
  const [first, ...others] = (place?.children ?? []).filter(({ value }) => value);
  if (!first) return place?.label ?? '';
  return first.label + (others.length ? '…' : '');
}

/** The broker is still on his way to a smaller place. The list is narrowed, and says nothing of it. */
export const isOnTheWay = ({ value, label, children: [place] = [] }: FilterOption) =>
  value === 'line' ? !place : place ? !!place.all : !!label;
