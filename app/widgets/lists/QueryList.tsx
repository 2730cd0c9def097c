import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { globalToast } from '../../core/toast';
import { useIsFront } from '../page/front/useIsFront';
import { StatusView } from '../page/status/StatusView';
import { ListEnd } from './ListEnd';
import { type ListHandle, ListView, type ListViewProps } from './ListView';
import type { Pages } from './usePages';

export type PagedListHandle = ListHandle & { refresh: () => void };

export type QueryListProps<Row> = Omit<
  ListViewProps<Row>,
  'rows' | 'footer' | 'empty' | 'onPull' | 'isPulled' | 'loadedAt' | 'onEnd' | 'ref'
> & {
  query: Omit<Pages<Row>, 'lastPage'>;
  /** Told once for each load; `null` and an empty text tell nothing. */
  countText?: ((count: number) => string) | null;
  /** Stands under the last row of all. */
  endText?: string;
  /** Further pages come by a button in place of by scrolling. */
  hasMoreButton?: boolean;
  /** Keeps the list to its first page, and opens the screen that has all of it. */
  openAll?: () => void;
  ref?: Ref<PagedListHandle>;
};

/** Shows a list of the server, whether it is loading, has failed, is empty or has rows. */
export function QueryList<Row>({ query, countText = inAll, ref, ...props }: QueryListProps<Row>) {
  const { endText = '没有更多数据!', hasMoreButton = false, openAll, ...look } = props;
  const { id, rows, recordCount, status, loadedAt, refresh } = query;
  const list = useRef<ListHandle>(null);
  useImperativeHandle(ref, () => ({ refresh, scrollToStart: () => list.current?.scrollToStart() }));

  // Rows that were seen before are there at once, and would show from where the other ones stood.
  const shown = useRef(id);
  useEffect(() => {
    if (shown.current !== id) list.current?.scrollToStart(false);
    shown.current = id;
  }, [id]);

  const isFront = useIsFront();
  const tellCount = useEffectEvent(() => {
    if (!recordCount || !countText || !isFront || query.isRefreshing) return;
    const text = countText(recordCount);
    if (text) globalToast.remark(text);
  });
  useEffect(() => tellCount(), [loadedAt]);

  return (
    <ListView
      {...look}
      ref={list}
      rows={rows}
      footer={rows.length > 0 && <ListEnd {...{ query, endText, hasMoreButton, openAll }} />}
      empty={<StatusView status={status} loading={query.isLoading} onRetry={refresh} />}
      onPull={query.pull}
      isPulled={query.isPulled}
      loadedAt={loadedAt}
      onEnd={hasMoreButton || openAll || query.hasFailedAtEnd ? undefined : query.loadMore}
    />
  );
}

const inAll = (count: number) => `共${count}条数据`;
