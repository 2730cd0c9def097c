/*
 * Defines the filters of the two survey lists and turns them into the query for the server. The
 * list and the area figures in the filter bar both go through surveyQuery, so they rest on the
 * same page, city and choices. positionLabel and dayForm supply what the bar shows for the place
 * and the days.
 */
import { type City } from '../../business/listedCity';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { FilterForm } from '../../domain/filters/FilterForm';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { AppointListQuery, DayRanges } from '../../domain/surveys/appointments';
import { onePlaceQuery, placeLabel } from '../../widgets/filters/places/onePlace';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';

type Choice = 'appointAnTypeEnum' | 'passwordTypeEnum' | 'appointStatusEnum' | 'appointSortEnum';

export type SurveyFilter = { position: FilterOption; more: DayRanges } & Pick<AppointListQuery, Choice>;

/**
 * The four single choices are absent, which means that they do not filter.
 */
export const noFilter: SurveyFilter = { position: ANYWHERE, more: {} };

/**
 * Both fields go into the query as they stand, the Chinese `type` included.
 */
const surveyPages = {
  pool: { appointDataAuthTypeEnum: 'APPOINT_SHARED', type: '全民实勘列表接口' },
  own: { appointDataAuthTypeEnum: 'APPOINT_PERSONAL', type: '我的实勘列表接口' },
} as const;
export type SurveyPage = keyof typeof surveyPages;

/**
 * `position` and `more` are no query fields themselves: onePlaceQuery translates the place, and
 * the days are spread into their own fields. withoutEmpty covers only the filters, so the page
 * fields and the city are sent in any case.
 */
export const surveyQuery = (
  page: SurveyPage,
  city: City,
  { position, more, ...chosen }: SurveyFilter,
): AppointListQuery => ({
  ...surveyPages[page],
  cityId: city.value,
  ...withoutEmpty({ ...onePlaceQuery(position), ...chosen, ...more }),
});

/** A metro line shows its name, even if single stations are chosen. */
export const positionLabel = (position: FilterOption) =>
  position.value === 'line' && position.children?.[0]
    ? '地铁' + position.children[0].label
    : placeLabel(position);

/**
 * The name yields both query fields: 'AppointTime' gives minAppointTime and maxAppointTime. `as
 * const` keeps them as literal types instead of plain strings.
 */
const days = (title: string, name: 'AppointTime' | 'SurveyCreateTime' | 'CompleteTime') =>
  ({
    title,
    type: 'daterange',
    fields: [`min${name}`, `max${name}`],
    placeholders: ['开始时间', '截止时间'],
    required: true,
    missingText: '请设置开始或结束时间',
    anyOrder: true,
    isPast: true,
  }) as const;

/** The days on which a survey was booked, handed in and checked. */
export const dayForm: FilterForm = [
  days('预约时间', 'AppointTime'),
  days('上传时间', 'SurveyCreateTime'),
  days('审核时间', 'CompleteTime'),
];
