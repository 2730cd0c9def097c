import { queryOptions, useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

import { APIS } from '../../../core/http/apis';
import { Explained } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { globalToast } from '../../../core/toast';
import type { FilterChoice, FilterForm, RequestSection } from '../../../domain/filters/FilterForm';
import type { EnumerationReplies } from '../../../domain/replies/enumerations';

/** Loads an enumeration. An empty one counts as a failure. */
export async function requestEnumData(
  path: keyof EnumerationReplies,
  params?: object,
  signal?: AbortSignal,
): Promise<FilterChoice[]> {
  const items = await get(path, params, signal);
  if (!items?.length) throw new Explained('请求出错');
  return items.map(({ id, name }) => ({ value: id, label: name }));
}

/** The choices that come from the server, by the field of their section. */
export type RequestData = Record<string, FilterChoice[] | undefined>;

/** Loads them once while the app runs. Shows a toast if some fail. */
export function useRequestData(form: FilterForm): RequestData {
  const sections = form.filter((section): section is RequestSection => section.type === 'request');
  const answers: UseQueryResult<FilterChoice[]>[] = useQueries({
    queries: sections.map(({ request }) =>
      queryOptions({
        queryKey: ['enumeration', request],
        queryFn: ({ signal }) => requestEnumData(APIS[request], undefined, signal),
        staleTime: Infinity,
        gcTime: Infinity,
      }),
    ),
  });

  const hasFailed = answers.some(({ isError }) => isError);
  useEffect(() => {
    if (hasFailed) globalToast.show('请求出错');
  }, [hasFailed]);

  return Object.fromEntries(
    sections.map(({ fields, withoutLast }, index) => [
      fields,
      withoutLast ? answers[index].data?.slice(0, -1) : answers[index].data,
    ]),
  );
}
