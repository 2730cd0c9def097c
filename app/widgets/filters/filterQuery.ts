import type { FilterOption } from '../../domain/filters/FilterOption';
import type { Bound, RangeChoice } from './ranges/rangeRules';

// What the query builders of the areas share: filter state in, fields of a query out.

/**
 * A chosen range as two fields of a query. With a factor (the panel counts in 万元, the server in 元) the server takes
 * no 0.
 */
export function rangeQuery<Low extends string, High extends string>(
  { min, max }: RangeChoice,
  [low, high]: [Low, High],
  factor?: number,
) {
  const read = (bound: Bound = '') => {
    if (bound === '') return undefined;
    // Rounded, because 1.1 × 10000 is a little more than 11000 here.
    return factor ? Math.round(Number(bound) * factor) || undefined : Number(bound);
  };
  return { [low]: read(min), [high]: read(max) } as Partial<Record<Low | High, number>>;
}

/** The ids of chosen places; "不限" has none. */
export const idsOf = (places: FilterOption[] = []) => places.map(({ value }) => value).filter(Boolean);

/** A position by region or by metro line as the lists' id fields. */
export function positionQuery({ value, children = [] }: FilterOption) {
  const ids = idsOf(children);
  const idsInside = idsOf(children.flatMap((place) => place.children ?? []));
  return value === 'line'
    ? { lineIds: ids, metroStationIds: idsInside }
    : { regionIds: ids, businessAreaIds: idsInside };
}
