import { useQuery } from '@tanstack/react-query';

import { get } from '../../core/http/request';
import type { EnumItem } from '../../domain/enumItems';
import { listStatusOf } from '../lists/statuses';

type Source = {
  /** A ready list. Without one the entries come from `url`. */
  data?: readonly EnumItem[];
  url?: string;
  params?: Record<string, unknown>;
  type?: string;
};

type Outlet = { websiteId: string; websiteName: string };
const fromOutlet = ({ websiteId, websiteName }: Outlet): EnumItem => ({ id: websiteId, name: websiteName });

/** What a picker offers. */
export function useChoices({ data, url = '', params, type }: Source) {
  const query = useQuery({
    queryKey: ['choices', url, params],
    queryFn: async ({ signal }) => (await get<unknown[] | null>(url, params, signal)) ?? [],
    enabled: !data,
  });

  const loaded = query.isError ? undefined : query.data;
  const items = type === 'website' ? (loaded as Outlet[])?.map(fromOutlet) : (loaded as EnumItem[]);
  return {
    /** Missing until the list is there. */
    items: data ?? items,
    isLoading: query.isFetching && !loaded,
    status: query.isError ? listStatusOf(query.error) : 'no-data-search',
    retry: () => void query.refetch(),
  };
}

export type Choices = ReturnType<typeof useChoices>;
