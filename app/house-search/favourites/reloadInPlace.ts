import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from '../../core/queryClient';

/**
 * Loads a list of the server again as far as it was open, and keeps its rows until then: after a row has left,
 * the broker keeps his place, and the pages still to come leave nothing out.
 */
export async function reloadInPlace(path: string, fields: object = {}) {
  const lists = queryClient
    .getQueryCache()
    .findAll({ queryKey: ['pages', 'get', path, fields], type: 'active' });
  const reload = (list: (typeof lists)[number]) => {
    const open = (list.state.data as InfiniteData<unknown> | undefined)?.pages.length ?? 1;
    return list.fetch({ ...list.options, ...{ pages: open } }, { cancelRefetch: true });
  };
  // A list that fails says so itself.
  await Promise.allSettled(lists.map(reload));
}
