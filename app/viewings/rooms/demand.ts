/*
 * Translates between a customer's demand and the filters of the room lists, in both directions.
 * `wishesOf` turns an order into preset filters with their labels and search keys, and `demandOf`
 * turns the broker's filters into a demand. Both convert prices, because orders and lists use
 * different units: a monthly total of 45,000 in an order is 4.5 in the list.
 */
import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import type { SearchKeys } from '../../business/houses/picks/pickQuery';
import type { CustomerDemand, CustomerOrder } from '../../domain/customers/customerOrder';
import { yuanIn } from '../../domain/customers/customerPrices';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import type { Preset } from '../../widgets/filters/bar/useFilters';
import type { PriceChoice } from '../../widgets/filters/ranges/PriceRangePanel';
import { type Bound, rangeLabel } from '../../widgets/filters/ranges/rangeRules';
import type { RoomTab } from './roomTabs';

// The lists of houses take totals in 万元, and unit prices, too, if they are for sale.
const YUAN = 10_000;
/**
 * Missing bounds stay missing instead of becoming 0. Rounding to four decimals removes the noise
 * of floating-point products.
 */
const times = (bound: Bound, factor: number) =>
  bound === undefined || bound === '' ? undefined : Number((Number(bound) * factor).toFixed(4));

type Order = CustomerDemand & Pick<CustomerOrder, 'orderPriceEnum'>;
type Wished = { preset: Preset<HouseFilter>; search: SearchKeys };

/** Totals that were worked out from a lone price per ㎡ are no budget: they would hide smaller or larger houses. */
function withoutGuesses(order: Order): CustomerDemand {
  // True if exactly one bound is above 0: a maximum of 90 alone is lone, 80 to 90 is not. Null
  // counts as 0.
  const isLone = Number(order.minUnitRent) > 0 !== Number(order.maxUnitRent) > 0;
  if (!isLone || order.orderPriceEnum === 0 || order.intentionType === 'SHARE') return order;
  return { ...order, minTotalRent: null, maxTotalRent: null, minPrice: null, maxPrice: null };
}

/** The filters with which the lists start for a customer. */
export function wishesOf(order: Order, { leaseTypeEnum }: RoomTab['kind']): Wished {
  // Any intention but `SHARE` is passed on as `NORMAL`, also that of a buyer.
  const { data, navActionText } = planEntranceSetData('update', {
    ...withoutGuesses(order),
    intentionType: order.intentionType === 'SHARE' ? 'SHARE' : 'NORMAL',
  });
  const isRent = leaseTypeEnum === 'RENT';
  const areas = (data.businessAreaIds ?? []).filter(Boolean).map(placeWith);
  // The ids don't say which region an area lies in, so each region gets all the areas. Without
  // areas the whole region is meant.
  const regions = (data.regionIds ?? []).filter(Boolean).map((id) => ({
    ...placeWith(id),
    ...(areas.length ? { children: areas } : { all: true }),
  }));

  const yuan = yuanIn(order);
  // The factor brings the price to yuan and then to the list's unit, so 45,000 with a factor of
  // 1/10,000 gives 4.5.
  const total = range('total', data.minPrice, data.maxPrice, yuan.total / YUAN);
  // A price per seat says nothing about a price per ㎡.
  const unit =
    order.intentionType !== 'SHARE' &&
    range('unit', data.minUnitPrice, data.maxUnitPrice, isRent ? yuan.unit : yuan.unit / YUAN);
  // A total wins over a unit price. If neither has a bound, the price filter stays empty.
  const price: PriceChoice = total || unit || {};
  const area = range('area', data.minCoveredArea, data.maxCoveredArea) || {};
  const priceWord = isRent && price.kind === 'unit' ? '元' : '万元';
  return {
    preset: {
      values: {
        ...(regions.length && { position: { ...noFilter.position, children: regions } }),
        price,
        area,
      },
      labels: {
        position: regions.length ? navActionText[1] : '',
        price: rangeLabel(price, priceWord),
        area: rangeLabel(area),
      },
    },
    search: { gardenIds: data.gardenIds, websiteIds: data.websiteIds },
  };
}

/**
 * Only the id is known here; the text shown for the position comes from `navActionText`.
 */
const placeWith = (value: string): FilterOption => ({ value, label: '' });

/**
 * A bound of 0 counts as none. Without any bound the result is `undefined`, so callers can fall
 * back with `||`.
 */
function range<Kind extends string>(kind: Kind, min: Bound, max: Bound, factor = 1) {
  const bounds = { min: times(min, factor) || undefined, max: times(max, factor) || undefined };
  return bounds.min || bounds.max ? { kind, ...bounds, typed: true } : undefined;
}

/** Takes the customer's wishes from the broker's filters, if the plan has no customer yet. */
export function demandOf({ position, price, area }: HouseFilter, tab: RoomTab): CustomerDemand {
  const { requirementTypeEnum, intentionType } = tab;
  // Only a choice by region can be stored as a demand; with any other kind of position the region
  // fields are left out.
  const regions = position.value === 'quyu' ? (position.children ?? []) : [];
  // A region chosen as a whole adds no areas, even if it lists some as children.
  const areas = regions.flatMap((region) => (region.all ? [] : (region.children ?? [])));
  const isTotal = price.kind === 'total';
  // Only rent totals go back to yuan: 3 to 4.5 becomes 30,000 to 45,000. Sale prices and unit
  // rents keep the list's unit.
  const factor = isTotal && tab.kind.leaseTypeEnum === 'RENT' ? YUAN : 1;
  const least = times(price.min, factor) ?? null;
  const most = times(price.max, factor) ?? null;
  // Each price fills either the total or the unit fields and sets the other pair to null, so the
  // two never mix. Regions without chosen areas are stored as unlimited.
  return {
    requirementTypeEnum,
    intentionType,
    ...(regions.length && {
      ...joined('Region', regions),
      ...(areas.length
        ? joined('BusinessArea', areas)
        : { intentionBusinessAreaIds: '不限', intentionBusinessAreaNames: '不限' }),
    }),
    minArea: area.min || null,
    maxArea: area.max || null,
    minTotalRent: isTotal ? least : null,
    maxTotalRent: isTotal ? most : null,
    minUnitRent: isTotal ? null : least,
    maxUnitRent: isTotal ? null : most,
  };
}

/**
 * Ids and names are joined in the same order, so the positions in both texts match: regions 3 and
 * 4 give `intentionRegionIds` as `3,4`.
 */
const joined = (kind: 'Region' | 'BusinessArea', places: readonly FilterOption[]) => ({
  [`intention${kind}Ids`]: places.map(({ value }) => value).join(),
  [`intention${kind}Names`]: places.map(({ label }) => label).join(),
});
