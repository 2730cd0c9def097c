import type { FilterOption } from '../../domain/filters/FilterOption';
import type { RoomSort } from '../../domain/filters/sorts';
import type { HouseListQuery } from '../../domain/houses/houseQueries';
import { idsOf, rangeQuery } from '../../widgets/filters/filterQuery';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import type { RangeChoice } from '../../widgets/filters/ranges/rangeRules';
import { kindOf, type ListedHouses } from './houseKinds';

export type PriceChoice = RangeChoice<'unit' | 'total' | 'station'>;

/** What the broker narrowed a list by. */
export type HouseFilter = {
  position: FilterOption;
  /** A tower of the building found */
  building: FilterOption;
  price: PriceChoice;
  area: RangeChoice<'area'>;
  more: FilterValues;
  sort: RoomSort;
};

export const noFilter: HouseFilter = {
  position: ANYWHERE,
  building: { value: '', label: '' },
  price: {},
  area: {},
  more: {},
  sort: 'DEFAULT_SORT',
};

/** The fields that a list sends. Empty ones are left out on the way. */
export function houseQuery(list: ListedHouses, filter: HouseFilter): HouseListQuery & { pageSize: number } {
  const { use, isBrief, found } = list;
  return {
    pageSize: 20,
    imgSize: '210x160',
    operation: true,
    // Here the tab of offices also has homes that may be used as such.
    actualUseEnum: use === 'BUILDING' && !isBrief ? undefined : use,
    ...kindOf(list).fixed,
    ...(found && foundQuery(found, list)),
    ...placeQuery(filter.position, isBrief),
    buildingId: filter.building.value,
    ...priceQuery(filter.price, list),
    ...rangeQuery(filter.area, ['minCoveredArea', 'maxCoveredArea']),
    ...filter.more,
    roomKivSortEnum: filter.sort,
  };
}

function foundQuery(
  { keyword, gardenId, companyId, businessCenterId, cityCode, roomRentTypeEnum }: FoundFields,
  list: ListedHouses,
) {
  const ids = { keyword, gardenId, companyId: list.lease === 'RENT' ? companyId : undefined };
  if (!list.isBrief) return ids;
  return { ...ids, businessCenterId, cityCode, ...(list.pageType === 'HOUSE' && { roomRentTypeEnum }) };
}
type FoundFields = NonNullable<ListedHouses['found']>;

function placeQuery({ value, children: [place] = [] }: FilterOption, isBrief?: boolean) {
  if (!place) return {};
  const kind = isBrief ? {} : { typeIndex: value };
  if (value === 'line') {
    const line = isBrief ? { metroLineId: place.value } : { lineId: place.value };
    return { ...kind, ...line, metroStationIds: idsOf(place.children) };
  }
  const area = place.children?.find((inner) => inner.value);
  const inside = isBrief ? { businessAreaName: area?.label } : { businessAreaId: area?.value };
  return { ...kind, regionId: place.value, ...inside };
}

const WAN = 10_000;

/** Only the unit price of a sale is asked for in 万 and sent in 元. */
function priceQuery(price: PriceChoice, { lease, isBrief }: ListedHouses) {
  const { kind } = price;
  const unitType = isBrief || !kind ? {} : { unitType: kind };
  if (kind === 'station') return rangeQuery(price, ['minStationPrice', 'maxStationPrice']);
  if (kind !== 'total') {
    const unitPrice = rangeQuery(price, ['minUnitPrice', 'maxUnitPrice'], lease === 'SALE' ? WAN : undefined);
    return { ...unitType, ...unitPrice };
  }
  const total =
    lease === 'SALE'
      ? rangeQuery(price, ['minTotalPrice', 'maxTotalPrice'])
      : rangeQuery(price, ['minPrice', 'maxPrice']);
  return { ...unitType, ...total };
}
