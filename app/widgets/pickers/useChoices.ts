import { useQuery } from '@tanstack/react-query';

import { get } from '../../core/http/request';
import type { EnumItem } from '../../domain/enumItems';
import type { OutletName } from '../../domain/replies/houses/houses';
import type { ChoicePath, FieldsOfAny, Sent } from '../../domain/replies/replies';
import { listStatusOf, stillHeld } from '../page/status/statuses';

type Source = {
  /** A ready list. Without one the entries come from `url`. */
  data?: readonly EnumItem[];
  url?: ChoicePath;
  params?: FieldsOfAny<ChoicePath>;
  type?: string;
};

const fromOutlet = ({ websiteId, websiteName }: OutletName): EnumItem => ({
  id: websiteId,
  name: websiteName,
});

/** Loads the entries of a picker, unless they are given. */
export function useChoices({ data, url, params, type }: Source) {
  const query = useQuery({
    queryKey: ['choices', url, params],
    queryFn: async ({ signal }) => (url && (await get(url, params as Sent<ChoicePath>, signal))) || [],
    enabled: !data,
  });

  const loaded = stillHeld(query);
  const items = type === 'website' ? (loaded as OutletName[])?.map(fromOutlet) : (loaded as EnumItem[]);
  return {
    /** Undefined until the list has been loaded. */
    items: data ?? items,
    isLoading: query.isFetching && !loaded,
    status: query.isError ? listStatusOf(query.error) : 'no-data-search',
    retry: () => void query.refetch(),
  };
}

export type Choices = ReturnType<typeof useChoices>;
