import { type Ref, useState } from 'react';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { AppointListQuery } from '../../domain/surveys/appointments';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { usePages } from '../../widgets/lists/usePages';
import { SurveyRow } from './SurveyRow';
import { floorTreatment } from './surveyRows';

/** The appointments of a query. They load again after every change of an appointment. */
export function useSurveys(fields: AppointListQuery) {
  const appointments = usePages({ path: APIS.getPageAppoint, fields: { pageSize: 20, ...fields } });
  // The broker has caused this reload himself, so the toast with the count is left out.
  const [changed, setChanged] = useState('');
  useAppEvent('listUpData', () => {
    setChanged(appointments.id);
    appointments.reload();
  });
  return { appointments, isKnown: changed === appointments.id };
}

type Props = {
  surveys: ReturnType<typeof useSurveys>;
  /** Leaves out the toast with the next count. */
  isQuiet?: boolean;
  ref?: Ref<PagedListHandle>;
};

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
