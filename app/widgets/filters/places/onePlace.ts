import type { FilterOption } from '../../../domain/filters/FilterOption';
import { positionQuery } from '../filterQuery';

/** One region or one line, with what is chosen inside it. */
export function onePlaceQuery(position: FilterOption) {
  const { regionIds, businessAreaIds, lineIds, metroStationIds } = {
    ...{ regionIds: [], businessAreaIds: [], lineIds: [], metroStationIds: [] },
    ...positionQuery(position),
  } as Record<string, string[]>;
  return { regionId: regionIds[0], businessAreaId: businessAreaIds[0], lineId: lineIds[0], metroStationIds };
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
