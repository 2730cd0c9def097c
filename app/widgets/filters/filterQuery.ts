import type { FilterOption } from '../../domain/filters/FilterOption';
import type { Bound, RangeChoice } from './ranges/rangeRules';

// For the query builders of all areas: they turn the state of the filters into the fields of a query.

/**
 * Writes a chosen range as two fields of a query. `factor` converts the panel's unit into the
 * server's, say 万元 into 元; a converted bound of 0 is left out, since the server takes none.
 */
export function rangeQuery<Low extends string, High extends string>(
  { min, max }: RangeChoice,
  [low, high]: [Low, High],
  factor?: number,
) {
  const read = (bound: Bound = '') => {
    if (bound === '') return undefined;
    // Rounded, because 1.1 × 10000 gives a little more than 11000.
    return factor ? Math.round(Number(bound) * factor) || undefined : Number(bound);
  };
  return { [low]: read(min), [high]: read(max) } as Partial<Record<Low | High, number>>;
}

/** The ids of chosen places; "不限" has none. */
export const idsOf = (places: readonly FilterOption[] = []) =>
  places.map(({ value }) => value).filter(Boolean);

/** Writes a chosen region or metro line, and what is chosen inside it, as the id fields of the lists. */
export function positionQuery({ value, children = [] }: FilterOption) {
  const ids = idsOf(children);
  const idsInside = idsOf(children.flatMap((place) => place.children ?? []));
  return value === 'line'
    ? { lineIds: ids, metroStationIds: idsInside }
    : { regionIds: ids, businessAreaIds: idsInside };
}
