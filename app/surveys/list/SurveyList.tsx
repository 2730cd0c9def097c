import { type Ref, useState } from 'react';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { AppointListQuery } from '../../domain/surveys/appointments';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { usePages } from '../../widgets/lists/usePages';
import { SurveyRow } from './SurveyRow';
import { floorTreatment } from './surveyRows';

/** The appointments that a query finds. They follow every change of one. */
export function useSurveys(fields: AppointListQuery) {
  const appointments = usePages({ path: APIS.getPageAppoint, fields: { pageSize: 20, ...fields } });
  // The broker knows why these are loaded again. Their count is no news.
  const [changed, setChanged] = useState('');
  useAppEvent('listUpData', () => {
    setChanged(appointments.id);
    appointments.reload();
  });
  return { appointments, isKnown: changed === appointments.id };
}

type Props = {
  surveys: ReturnType<typeof useSurveys>;
  /** The next count is no news either. */
  isQuiet?: boolean;
  ref?: Ref<PagedListHandle>;
};

/** Appointments for surveys, with a row for each floor. */
export const SurveyList = ({ surveys: { appointments, isKnown }, isQuiet = false, ref }: Props) => (
  <PagedList
    ref={ref}
    query={{ ...appointments, rows: floorTreatment(appointments.rows) }}
    rowKey="key"
    separator
    countText={isQuiet || isKnown ? null : (count) => `共找到${count}套房源`}
    renderRow={(item) => <SurveyRow item={item} />}
  />
);
