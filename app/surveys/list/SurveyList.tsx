/*
 * Loads surveys page by page and shows them as rows. The parent calls useSurveys and passes the
 * result in, so it can read the status of the loading as well. As floorTreatment may make several
 * rows of one appointment, SurveyList translates the range of rows in sight back into a range of
 * appointments before it reaches the loader.
 */
import type { Ref } from 'react';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { AppointListQuery } from '../../domain/surveys/appointments';
import { PagedList } from '../../widgets/lists/PagedList';
import type { Sight } from '../../widgets/lists/paging/loadedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { usePages } from '../../widgets/lists/usePages';
import { SurveyRow } from './SurveyRow';
import { floorTreatment } from './surveyRows';

/** The appointments of a query. They load again after every change of an appointment. */
export function useSurveys(fields: AppointListQuery) {
  // A `pageSize` in `fields` would replace the 20, because it is spread later.
  const appointments = usePages({ path: APIS.getPageAppoint, fields: { pageSize: 20, ...fields } });
  useAppEvent('listUpData', appointments.reloadQuietly);
  return appointments;
}

type Props = {
  surveys: ReturnType<typeof useSurveys>;
  /** Leaves out the toast with the next count. */
  isQuiet?: boolean;
  ref?: Ref<PagedListHandle>;
};

export function SurveyList({ surveys, isQuiet = false, ref }: Props) {
  const rows = floorTreatment(surveys.rows);

  /** The list loads appointments, and some have several rows. */
  function see({ first, last }: Sight<never>) {
    // If A has two floors and B has one, the rows are A, A, B; with rows 1 to 2 in sight, the
    // places are 0 and 1.
    const ids = surveys.rows.map(({ appointId }) => appointId);
    const places = rows.slice(first, last + 1).map(({ appointId }) => ids.indexOf(appointId));
    // An empty range has no first place to report.
    if (!places.length) return;
    surveys.see({
      first: places[0],
      last: places[places.length - 1],
      keyOf: ({ appointId }) => appointId,
    });
  }

  // `rows` and `see` stand after the spread to replace those of the loader, which count
  // appointments, so the list itself counts rows throughout.
  return (
    <PagedList
      ref={ref}
      query={{ ...surveys, rows, see }}
      rowKey="key"
      separator
      countText={isQuiet ? null : (count) => `共找到${count}套房源`}
      renderRow={(item) => <SurveyRow item={item} />}
    />
  );
}
