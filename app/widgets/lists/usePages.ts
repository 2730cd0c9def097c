import { useState } from 'react';

import { useAppEvent } from '../../core/events';
import { Interrupted } from '../../core/http/failures';
import { queryClient } from '../../core/queryClient';
import type { Path, RowOf } from '../../domain/replies/replies';
import { useKeptUpToDate } from '../page/front/useKeptUpToDate';
import { useOnReturn } from '../page/front/useOnReturn';
import { useWhenInFront } from '../page/front/useWhenInFront';
import { type ListViewStatus, listStatusOf } from '../page/status/statuses';
import { useScreenReload } from '../page/useScreenReload';
import { type Source as ListSource, useLoadedList } from './paging/useLoadedList';

type Source<P extends Path, Names extends PropertyKey> = ListSource<P, Names> & {
  /** The status to show when nothing is found. */
  emptyStatus?: ListViewStatus;
};

/**
 * Loads a list from the server, page after page. With other fields it starts anew.
 * Late answers to earlier fields are dropped.
 */
export const usePages = <P extends Path, Names extends PropertyKey>(
  source: Source<P, Names>,
): Pages<RowOf<P>> => useRows<RowOf<P>>(source);

export type Pages<Row> = ReturnType<typeof useRows<Row>>;

const isForbidden = (error: unknown) => !!error && listStatusOf(error) === 'no-permission';

function useRows<Row>({ emptyStatus = 'no-data-search', ...source }: Source<Path, never>) {
  const { id, query, see, loadNext, loadQuietly, loadTop, startAnew } = useLoadedList<Row>(source);

  // `query` is a new object at each render, its fields aren't. Taken out of it, they
  // keep the rows the same, which then aren't drawn again.
  const { isFetching, isError, error, refetch } = query;
  // Rows stay until newer ones have come, also if the request for those fails.
  const list = isForbidden(error) ? undefined : query.data;
  const rows: readonly Row[] = list?.rows ?? [];
  const emptiness = list && !isError && !query.isPlaceholderData && !rows.length ? emptyStatus : '';

  const [growing, setGrowing] = useState('');
  const [failedAfter, setFailedAfter] = useState<typeof list>();
  // Phones go on telling that a covered list is at its end.
  const loadMore = useWhenInFront(async () => {
    if (!list || list.isLast || isFetching) return;
    setGrowing(id);
    const result = await loadNext();
    setGrowing('');
    if (result?.isError) setFailedAfter(list);
  });

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    void loadTop().then(() => setIsPulled(false));
  }

  const refresh = useWhenInFront(startAnew);
  useAppEvent('listRefresh', refresh);
  const reload = useWhenInFront(() => void refetch());
  useScreenReload(reload);
  const reloadQuietly = useWhenInFront(() => loadQuietly({ hasChanged: true }));

  const isKept = source.staleTime === Infinity;
  const hasFailed = isError && !rows.length;
  useKeptUpToDate(isKept || hasFailed ? 0 : (list?.loadedAt ?? 0), error, loadQuietly);
  // Where only the failure shows, a try each minute would flicker.
  useOnReturn(() => {
    if (hasFailed && !(error instanceof Interrupted)) void refetch({ cancelRefetch: false });
  });

  return {
    /** The same for the same fields. */
    id,
    rows,
    recordCount: list?.lastPage.recordCount ?? 0,
    status: hasFailed && !isFetching ? listStatusOf(error) : emptiness,
    /** Why newer rows haven't come for those that show. */
    failure: rows.length && !isFetching && growing !== id && failedAfter !== list ? error : null,
    isLoading: isFetching && !emptiness && !rows.length,
    /** True while a newer answer is on its way for the rows that show. */
    isRefreshing: isFetching && growing !== id,
    /** When the list was last loaded anew, in ms; 0 before. */
    loadedAt: list?.loadedAt ?? 0,
    /** Whether that was without the broker's asking. */
    hasComeQuietly: !!list?.hasComeQuietly,
    /** When any of its pages last came, in ms; 0 before. */
    updatedAt: query.dataUpdatedAt,
    /** The page that came last. */
    lastPage: list?.lastPage,
    hasMore: !!list && !list.isLast,
    isLoadingMore: isFetching && growing === id,
    hasFailedAtEnd: !!list && failedAfter === list,
    loadMore,
    isPulled,
    /** Loads the first page again and keeps the rows until it has come. */
    pull,
    /** Empties the list and loads it again, behind another screen only once it is back in front. */
    refresh,
    /** The same, but keeps the rows until then: the broker keeps his place. */
    reload,
    /** The same after a change of his: how many rows there are was told when he asked for them. */
    reloadQuietly,
    /** To be called with what he sees, whenever he scrolls. */
    see,
  };
}

/** Drops the cached rows of a list, for any fields. */
export const forgetPages = (path: Path) => queryClient.removeQueries({ queryKey: ['pages', 'get', path] });

/**
 * Loads a list again and keeps its rows until then. Needed after a row has left the list: the broker keeps his place,
 * and the next page doesn't skip a row.
 */
export const reloadInPlace = (path: Path, fields: object = {}) =>
  queryClient.refetchQueries({ queryKey: ['pages', 'get', path, fields], type: 'active' });
