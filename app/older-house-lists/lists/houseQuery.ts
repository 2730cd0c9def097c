/*
 * Translates the state of the filters into the fields of a request. `houseQuery` merges the fixed
 * fields of the list's kind with those of the found place, the position, the price, the area and
 * the choices under 更多. Brief lists use other field names for some places and leave out
 * `typeIndex`, `unitType` and `input`, so most helpers take the list or its `isBrief`.
 */
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { RoomSort } from '../../domain/filters/sorts';
import type { HouseListQuery } from '../../domain/houses/houseQueries';
import { idsOf, rangeQuery } from '../../widgets/filters/filterQuery';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import type { RangeChoice } from '../../widgets/filters/ranges/rangeRules';
import { kindOf, type ListedHouses } from './houseKinds';

export type PriceChoice = RangeChoice<'unit' | 'total' | 'station'>;

export type HouseFilter = {
  position: FilterOption;
  /** A tower of the building that was found. */
  building: FilterOption;
  price: PriceChoice;
  area: RangeChoice<'area'>;
  /** Whether the range that was confirmed last was typed. Prices to let don't count. */
  isTyped?: boolean;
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

/** The query of a list. Empty fields aren't sent. */
export function houseQuery(list: ListedHouses, filter: HouseFilter): HouseListQuery & { pageSize: number } {
  const { use, isBrief, found } = list;
  // Later entries overwrite earlier ones, so the order matters. The fixed fields come after
  // `operation: true` and can turn it to false or, with `undefined`, take it out of the request. A
  // found place in turn comes after the fixed fields and may replace `roomRentTypeEnum`.
  return {
    pageSize: 20,
    imgSize: '210x160',
    operation: true,
    // The tab of offices also lists homes that may be used as offices.
    actualUseEnum: use === 'BUILDING' && !isBrief ? undefined : use,
    ...kindOf(list).fixed,
    ...(found && foundQuery(found, list)),
    ...placeQuery(filter.position, isBrief),
    buildingId: filter.building.value,
    ...priceQuery(filter.price, list),
    ...rangeQuery(filter.area, ['minCoveredArea', 'maxCoveredArea']),
    input: isBrief ? undefined : filter.isTyped,
    ...filter.more,
    roomKivSortEnum: filter.sort,
  };
}

function foundQuery(
  { keyword, gardenId, companyId, businessCenterId, cityCode, roomRentTypeEnum }: FoundFields,
  list: ListedHouses,
): HouseListQuery {
  // A rental company narrows only lists to let; for sales its id is dropped.
  const ids = { keyword, gardenId, companyId: list.lease === 'RENT' ? companyId : undefined };
  if (!list.isBrief) return ids;
  return { ...ids, businessCenterId, cityCode, ...(list.pageType === 'HOUSE' && { roomRentTypeEnum }) };
}
type FoundFields = NonNullable<ListedHouses['found']>;

function placeQuery({ value, children: [place] = [] }: FilterOption, isBrief?: boolean): HouseListQuery {
  // Without a second level no place was chosen, and no field is added.
  if (!place) return {};
  const kind = isBrief ? {} : { typeIndex: value };
  if (value === 'line') {
    const line = isBrief ? { metroLineId: place.value } : { lineId: place.value };
    return { ...kind, ...line, metroStationIds: idsOf(place.children) };
  }
  // An option with an empty value stands for the whole region and is skipped. With region 102 and
  // area 10202, a full list sends both ids, while a brief one sends the region's id and the area's
  // label.
  const area = place.children?.find((inner) => inner.value);
  const inside = isBrief ? { businessAreaName: area?.label } : { businessAreaId: area?.value };
  return { ...kind, regionId: place.value, ...inside };
}

const WAN = 10_000;

/** Only unit prices of sales are entered in 万 and sent in 元. */
function priceQuery(price: PriceChoice, { lease, isBrief }: ListedHouses): HouseListQuery {
  const { kind } = price;
  const unitType = isBrief || !kind ? {} : { unitType: kind };
  if (kind === 'station') return rangeQuery(price, ['minStationPrice', 'maxStationPrice']);
  // A price without a kind, as in `noFilter`, takes this path too, but has no ends to send. For a
  // sale, a typed 1.1 becomes 11000.
  if (kind !== 'total') {
    const unitPrice = rangeQuery(price, ['minUnitPrice', 'maxUnitPrice'], lease === 'SALE' ? WAN : undefined);
    return { ...unitType, ...unitPrice };
  }
  // Totals are sent as entered, 200 for 200万 in a sale and 5000 for 5000元 to let; only the names
  // of the fields differ.
  const total =
    lease === 'SALE'
      ? rangeQuery(price, ['minTotalPrice', 'maxTotalPrice'])
      : rangeQuery(price, ['minPrice', 'maxPrice']);
  return { ...unitType, ...total };
}
