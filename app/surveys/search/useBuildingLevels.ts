/*
 * Turns the places of appointments into filter sections that open one after another, from garden
 * down to room. The city and keyword of the search are merged with the values chosen so far, and
 * each level has its own query, which stays off until the values it needs are there. A level that
 * is closed or has no choices is left out of the result.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { globalToast } from '../../core/toast';
import type { ChoiceSection } from '../../domain/filters/FilterForm';
import type { AppointListQuery } from '../../domain/surveys/appointments';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { oneOrAny } from './surveySearch';

/** Each level can be chosen after the one above it. */
export const levels = [
  { title: '选择楼盘', field: 'gardenId', path: APIS.selectKeyTOLP },
  { title: '选择楼栋', field: 'buildingId', path: APIS.selectIDToLD },
  { title: '选择楼层', field: 'floorId', path: APIS.selectIDToLC },
  { title: '选择房号', field: 'roomNumber', path: APIS.selectIDToFH },
] as const;

type Where = Pick<AppointListQuery, 'cityId' | 'gardenNameKeyword' | 'gardenId'>;

/** The levels that can be chosen now, as sections of a filter form. */
export function useBuildingLevels(where: Where, chosen: FilterValues): ChoiceSection[] {
  const place: FilterValues & Where = { ...where, ...chosen };
  // The four hooks run in the same order on every render, as React requires. A closed level is
  // switched off by its flag, not by skipping the call.
  const sections = [
    useLevel(0, !!where.gardenNameKeyword, place),
    useLevel(1, !!place.gardenId, place),
    useLevel(2, !!place.gardenId && !!place.buildingId, place),
    useLevel(3, !!place.buildingId && !!place.floorId, place),
  ];
  return sections.filter((section) => !!section);
}

function useLevel(depth: number, isOpen: boolean, place: FilterValues & Where): ChoiceSection | undefined {
  const { title, field, path } = levels[depth];
  // Depth 2 yields gardenId and buildingId, so floors are asked for by these two and the city.
  const above = levels.slice(0, depth).map((level) => [level.field, place[level.field]]);
  const asked = {
    cityId: place.cityId,
    ...(depth ? Object.fromEntries(above) : { gardenNameKeyword: place.gardenNameKeyword }),
  };
  const { data, isError } = useQuery({
    queryKey: ['appointed places', path, asked],
    queryFn: ({ signal }) => get(path, asked, signal),
    enabled: isOpen,
  });
  useEffect(() => {
    if (isError) globalToast.show('请求出错');
  }, [isError]);

  // Drops empty values and keeps the first of equal ones: 'A', 'A', 'B' become two choices.
  const choices = (data ?? [])
    .map((one) => (typeof one === 'string' ? { value: one, label: one } : { value: one.id, label: one.name }))
    .filter(({ value }, index, all) => value && all.findIndex((other) => other.value === value) === index);
  // A query that is switched off can still return cached data, so the flag is checked here too.
  if (!isOpen || !choices.length) return;
  return oneOrAny(title, field, choices);
}
