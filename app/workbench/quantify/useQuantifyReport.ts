import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { usePerson } from '../../core/session/person';
import { listStatusOf } from '../../widgets/page/status/statuses';
import type { Period } from './periods';

/** The broker's figures of a period. The last ones stay while new ones load or if they fail to. */
export function useQuantifyReport(period: Period) {
  const personId = usePerson().data?.id;
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['quantifyReport', personId, period],
    queryFn: async ({ signal }) =>
      (await get(
        APIS.queryQuantitativeReportInfo,
        { personId, ...period, pageSize: 200, currentPage: 1 },
        signal,
      )) ?? {},
    enabled: !!personId,
  });

  const [last, setLast] = useState(data);
  if (data && data !== last) setLast(data);

  return {
    report: data ?? last,
    isLoading: isFetching,
    /** Why there are no newer figures. Empty if there is no failure. */
    failure: error && !isFetching ? listStatusOf(error) : '',
    reload: () => void refetch(),
  };
}
