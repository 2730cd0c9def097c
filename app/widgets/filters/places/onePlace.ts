import type { FilterOption } from '../../../domain/filters/FilterOption';
import { positionQuery } from '../filterQuery';

/** The fields of a query for one region or one line, and for what is chosen inside it. */
export function onePlaceQuery(position: FilterOption) {
  const { regionIds, businessAreaIds, lineIds, metroStationIds } = {
    ...{ regionIds: [], businessAreaIds: [], lineIds: [], metroStationIds: [] },
    ...positionQuery(position),
  } as Record<string, string[]>;
  return { regionId: regionIds[0], businessAreaId: businessAreaIds[0], lineId: lineIds[0], metroStationIds };
}

/**
 * The text of the tab for a chosen place: its name, or that of the first area or
 * station inside, with dots if there are more.
 */
export function placeLabel({ children: [place] = [] }: FilterOption) {
  const [first, ...others] = (place?.children ?? []).filter(({ value }) => value);
  if (!first) return place?.label ?? '';
  return first.label + (others.length ? '…' : '');
}

/**
 * Whether the broker has chosen a larger place and may go on to a smaller one. The
 * list is already filtered, but doesn't show its toast with the count.
 */
export const mayNarrowFurther = ({ value, label, children: [place] = [] }: FilterOption) =>
  value === 'line' ? !place : place ? !!place.all : !!label;
