import {
  hashKey,
  type InfiniteData,
  type QueryClient,
  type QueryFilters,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppEvent } from '../../core/events';
import { Interrupted } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, RowOf, Sent } from '../../domain/replies/replies';
import { useIsFront } from '../page/front/useIsFront';
import { useWhenInFront } from '../page/front/useWhenInFront';
import { type ListViewStatus, listStatusOf } from '../page/status/statuses';
import { useScreenReload } from '../page/useScreenReload';
import { isTypedOn } from './isTypedOn';
import { type Answer, readRows, type Rows } from './readRows';

const PAGE_SIZE = 20;

type Source<P extends Path> = {
  path: P;
  method?: 'get' | 'post';
  /** What the server is asked for. With `pageSize` for another number of rows than its own. */
  fields?: Sent<P>;
  /** The status to show when nothing is found. */
  emptyStatus?: ListViewStatus;
  /** False while something that the fields need is still missing. */
  enabled?: boolean;
  /** For how long, in ms, rows from the cache are shown without asking again. */
  staleTime?: number;
};

type Key = [string, string, Path, { keyword?: string }];

const textApart = ([kind, method, path, { keyword = '', ...fields }]: Key) =>
  [keyword, [kind, method, path, fields]] as const;

type LoadedPage<Row> = Rows<Row> & { number: number; answer: Answer<Row>; loadedAt: number };

/**
 * Loads a list from the server, page after page. With other fields it starts anew.
 * Late answers to earlier fields are dropped.
 */
export const usePages = <P extends Path>(source: Source<P>): Pages<RowOf<P>> => useRows<RowOf<P>>(source);

export type Pages<Row> = ReturnType<typeof useRows<Row>>;

function useRows<Row>({
  path,
  method = 'get',
  fields = {},
  emptyStatus = 'no-data-search',
  enabled,
  staleTime,
}: Source<Path>) {
  const sent = withoutEmpty(fields) as { pageSize?: number; keyword?: string };
  const queryKey: Key = ['pages', method, path, sent];
  const pageCountOf = ({ pageCount, recordCount }: Rows<Row>) =>
    pageCount ?? recordCount / (sent.pageSize ?? PAGE_SIZE);
  const client = useQueryClient();
  const query = useInfiniteQuery({
    queryKey,
    enabled,
    staleTime,
    queryFn: async ({ pageParam, signal }): Promise<LoadedPage<Row>> => {
      const ask = method === 'post' ? post : get;
      const answer = (await ask(path, { ...sent, currentPage: pageParam }, signal)) as Answer<Row>;
      return { number: pageParam, answer, ...readRows(answer), loadedAt: Date.now() };
    },
    initialPageParam: 1,
    getNextPageParam: (last, _pages, page) =>
      last.rows.length && page < pageCountOf(last) ? page + 1 : undefined,
    // While the broker types on, what was found so far stays.
    placeholderData: (found, last) =>
      enabled !== false && last && isTypedOn(textApart(last.queryKey as Key), textApart(queryKey))
        ? found
        : undefined,
    // Comparing thousands of old rows with new ones would cost more than drawing them.
    structuralSharing: false,
    // After a refresh only the first page is loaded, however many there were.
    ...{ pages: 1 },
  });

  // `query` is a new object at each render, its fields aren't. Taken out of it, they
  // keep the rows the same, which then aren't drawn again.
  const { hasNextPage, isFetching, isError, fetchNextPage, refetch } = query;
  const pages = isError ? [] : (query.data?.pages ?? []);
  const rows: readonly Row[] = pages.flatMap((page) => page.rows);
  const lastPage = pages.at(-1);
  const emptiness = query.data && !query.isPlaceholderData && !rows.length ? emptyStatus : '';

  const [failedAfter, setFailedAfter] = useState<LoadedPage<Row>>();
  async function loadMore() {
    if (!hasNextPage || isFetching || isError) return;
    const { isFetchNextPageError, data } = await fetchNextPage();
    if (!isFetchNextPageError) return;
    // The rows so far are still good. Only the end of the list shows the failure.
    client.setQueryData(queryKey, data);
    setFailedAfter(lastPage);
  }

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    void refetch().then(() => setIsPulled(false));
  }

  // A list that had failed loads again when the broker comes back to it. If he comes back from a face check
  // that he hasn't passed, that would only open it again, and he could never get away from it.
  const isFront = useIsFront();
  const tryAgain = useEffectEvent(() => {
    if (isError && !isFetching && !(query.error instanceof Interrupted)) void refetch();
  });
  useEffect(() => {
    if (isFront) tryAgain();
  }, [isFront]);

  const refresh = useWhenInFront(() => void client.resetQueries({ queryKey, exact: true }));
  useAppEvent('listRefresh', refresh);
  const reload = useWhenInFront(() => void reloadOpen(client, { queryKey, exact: true }));
  useScreenReload(useWhenInFront(() => void refetch()));

  return {
    /** The same for the same fields. */
    id: hashKey(queryKey),
    rows,
    recordCount: pages[0]?.recordCount ?? 0,
    status: isError && !isFetching ? listStatusOf(query.error) : emptiness,
    isLoading: isFetching && !emptiness && !rows.length,
    /** True while a newer answer is on its way for the rows that show. */
    isRefreshing: isFetching && !query.isFetchingNextPage,
    /** When the first page came, in ms; 0 before. */
    loadedAt: pages[0]?.loadedAt ?? 0,
    lastPage,
    hasMore: hasNextPage,
    isLoadingMore: query.isFetchingNextPage,
    hasFailedAtEnd: !!lastPage && failedAfter === lastPage,
    loadMore,
    isPulled,
    /** Loads the first page again and keeps the rows until it has come. */
    pull,
    /** Empties the list and loads it again, behind another screen only once it is back in front. */
    refresh,
    /** The same, but keeps the rows until then and loads as many pages as were open: the broker keeps his place. */
    reload,
  };
}

/** Drops the cached rows of a list, for any fields. */
export const forgetPages = (path: Path) => queryClient.removeQueries({ queryKey: ['pages', 'get', path] });

/**
 * Loads a list again with as many pages as were open, and keeps its rows until then. Needed after
 * a row has left the list: the broker keeps his place, and the next page doesn't skip a row.
 */
export const reloadInPlace = (path: Path, fields: object = {}) =>
  reloadOpen(queryClient, { queryKey: ['pages', 'get', path, fields] });

async function reloadOpen(client: QueryClient, which: QueryFilters) {
  const lists = client.getQueryCache().findAll({ ...which, type: 'active' });
  const reload = (list: (typeof lists)[number]) => {
    const open = (list.state.data as InfiniteData<unknown> | undefined)?.pages.length ?? 1;
    return list.fetch({ ...list.options, ...{ pages: open } }, { cancelRefetch: true });
  };
  // A list shows its failure itself.
  await Promise.allSettled(lists.map(reload));
}
