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
  /** What the broker chose; `pageSize` too, where the server's own will not do. */
  fields?: Sent<P>;
  /** The status to show when nothing is found. */
  emptyStatus?: ListViewStatus;
  /** False while something that the query needs is still missing. */
  enabled?: boolean;
  /** For how long (in ms) rows that were seen before are shown again without asking. */
  staleTime?: number;
};

type Key = [string, string, Path, { keyword?: string }];

const textApart = ([kind, method, path, { keyword = '', ...fields }]: Key) =>
  [keyword, [kind, method, path, fields]] as const;

type LoadedPage<Row> = Rows<Row> & { number: number; answer: Answer<Row>; loadedAt: number };

/** A list of the server, page after page. A changed field loads it anew; only the latest answer counts. */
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
    // While a broker types on, what was found so far stays in sight.
    placeholderData: (found, last) =>
      enabled !== false && last && isTypedOn(textApart(last.queryKey as Key), textApart(queryKey))
        ? found
        : undefined,
    // Comparing thousands of old rows with new ones would cost more than drawing them.
    structuralSharing: false,
    // However many pages were open, a refresh asks for the first one only.
    ...{ pages: 1 },
  });

  // `query` itself is new at each render, its fields are not: read from them, the rows stay the same and aren't drawn again.
  const { hasNextPage, isFetching, isError, fetchNextPage, refetch } = query;
  const pages = isError ? [] : (query.data?.pages ?? []);
  const rows = pages.flatMap((page) => page.rows);
  const lastPage = pages.at(-1);
  const emptiness = query.data && !query.isPlaceholderData && !rows.length ? emptyStatus : '';

  const [failedAfter, setFailedAfter] = useState<LoadedPage<Row>>();
  async function loadMore() {
    if (!hasNextPage || isFetching || isError) return;
    const { isFetchNextPageError, data } = await fetchNextPage();
    if (!isFetchNextPageError) return;
    // The rows above are still good: the failure belongs to the end of the list.
    client.setQueryData(queryKey, data);
    setFailedAfter(lastPage);
  }

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    void refetch().then(() => setIsPulled(false));
  }

  // Whoever comes back to a list that had failed shouldn't have to ask for it.
  const isFront = useIsFront();
  const tryAgain = useEffectEvent(() => {
    if (isError && !isFetching) void refetch();
  });
  useEffect(() => {
    if (isFront) tryAgain();
  }, [isFront]);

  const refresh = useWhenInFront(() => void client.resetQueries({ queryKey, exact: true }));
  useAppEvent('listRefresh', refresh);
  const reload = useWhenInFront(() => void reloadOpen(client, { queryKey, exact: true }));
  useScreenReload(useWhenInFront(() => void refetch()));

  return {
    /** Differs with the fields. */
    id: hashKey(queryKey),
    rows,
    recordCount: pages[0]?.recordCount ?? 0,
    status: isError && !isFetching ? listStatusOf(query.error) : emptiness,
    isLoading: isFetching && !emptiness && !rows.length,
    /** The rows are those of an earlier answer, and a new one is on its way. */
    isRefreshing: isFetching && !query.isFetchingNextPage,
    /** When the first page was answered; 0 before that. */
    loadedAt: pages[0]?.loadedAt ?? 0,
    lastPage,
    hasMore: hasNextPage,
    isLoadingMore: query.isFetchingNextPage,
    hasFailedAtEnd: !!lastPage && failedAfter === lastPage,
    loadMore,
    isPulled,
    /** Loads the first page again and keeps the rows until it is there. */
    pull,
    /** Empties the list and loads it again; a list behind another screen does so when it comes to the front. */
    refresh,
    /** The same without emptying it: as far as it was open, so that the broker keeps his place. */
    reload,
  };
}

/** Drops what was loaded of a list, whatever it was asked for. */
export const forgetPages = (path: Path) => queryClient.removeQueries({ queryKey: ['pages', 'get', path] });

/**
 * Loads a list of the server again as far as it was open, and keeps its rows until then: after a row has left,
 * the broker keeps his place, and the pages still to come leave nothing out.
 */
export const reloadInPlace = (path: Path, fields: object = {}) =>
  reloadOpen(queryClient, { queryKey: ['pages', 'get', path, fields] });

async function reloadOpen(client: QueryClient, which: QueryFilters) {
  const lists = client.getQueryCache().findAll({ ...which, type: 'active' });
  const reload = (list: (typeof lists)[number]) => {
    const open = (list.state.data as InfiniteData<unknown> | undefined)?.pages.length ?? 1;
    return list.fetch({ ...list.options, ...{ pages: open } }, { cancelRefetch: true });
  };
  // A list that fails says so itself.
  await Promise.allSettled(lists.map(reload));
}
