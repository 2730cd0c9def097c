/*
 * Turns typed text or a picked suggestion into the queries of the two searches. Raw answers are
 * shaped into suggestions, the chosen one or the text becomes a pair of searches, and `foundQuery`
 * merges one of the pair with the filter. The building is at 0 and the surveyor at 1 in the modes,
 * in `types` and in the pair, so these orders must change together.
 */
import { withoutEmpty } from '../../core/tool/emptiness';
import { joined } from '../../core/tool/texts';
import { options } from '../../domain/enumItems';
import type { FilterChoice, FilterForm } from '../../domain/filters/FilterForm';
import { oneOf } from '../../domain/filters/sections';
import {
  type AppointListQuery,
  appointStatuses,
  type AppointSuggestion,
} from '../../domain/surveys/appointments';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { dayForm } from '../list/surveyFilter';

/** The same text is searched for in both. */
export const searchModes = ['按大厦找房', '按实勘人找房'];
/**
 * Part of the query, not words for the screen.
 */
const types = ['大厦查找接口', '实勘人查找接口'];

export type Suggestion = { value: string; label: string; place: string; isBuilding: boolean };

/**
 * Counted after the rows without an id are dropped, so those don't use up places.
 */
const MOST = 20;

export const suggestionsFrom = (found: readonly AppointSuggestion[]): Suggestion[] =>
  found
    .map(({ gardenId, surveyOperatorId, gardenName, appointPersonName, ...about }) => ({
      value: gardenId || surveyOperatorId || '',
      label: gardenName || appointPersonName || '',
      place:
        about.regionName && about.businessName ? joined([about.regionName, about.businessName], '-') : '',
      isBuilding: about.nameLogoEnum === 'BUILDING_NAME',
    }))
    .filter(({ value }) => value)
    .slice(0, MOST);

type Search = Partial<
  Pick<AppointListQuery, 'gardenNameKeyword' | 'gardenId' | 'surveyOperatorId' | 'surveyOperatorName'>
>;

/** A picked suggestion is searched for by its id in its own list, and by its name in the other one. */
export function searchesFor(text: string, picked?: Suggestion): [building: Search, surveyor: Search] {
  if (!picked) return [{ gardenNameKeyword: text }, { surveyOperatorName: text }];
  const { value, label, isBuilding } = picked;
  return isBuilding
    ? [{ gardenId: value }, { surveyOperatorName: label }]
    : [{ gardenNameKeyword: label }, { surveyOperatorId: value }];
}

export function foundQuery(
  mode: number,
  cityId: string,
  search: Search,
  filter: FilterValues,
): AppointListQuery {
  // The filter is spread last, so its value wins over the same field of the search, and its empty
  // values are removed beforehand so that they can't wipe one out. A search for the name 'A' with
  // a chosen `gardenId` of 'g1' ends up with the id alone.
  const { gardenNameKeyword, ...rest } = { ...search, ...withoutEmpty(filter) };
  return {
    appointDataAuthTypeEnum: 'APPOINT_SEARCH',
    type: types[mode],
    cityId,
    // The name isn't needed once a building is chosen.
    ...(rest.gardenId ? rest : { gardenNameKeyword, ...rest }),
  };
}

/**
 * Puts the choice without a limit ahead of the given ones, so callers list just the real values.
 */
export const oneOrAny = (title: string, fields: keyof AppointListQuery, choices: readonly FilterChoice[]) =>
  oneOf(title, fields, [{ value: '', label: '不限' }, ...choices]);

/**
 * Used by both filters: the building panel sets it before its levels, and the surveyor's form
 * before the days.
 */
export const statusSection = oneOrAny(
  '实勘状态',
  'appointStatusEnum',
  options(appointStatuses, 'TO_SHOOT', 'TO_AUDIT', 'COMPLETE', 'CANCEL_APPOINTMENT', 'AUDIT_REJECT'),
);

export const surveyorForm: FilterForm = [statusSection, ...dayForm];
