import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { globalToast } from '../../core/toast';
import { useIsFront } from '../page/front/useIsFront';
import { StatusView } from '../page/status/StatusView';
import { useFailureHint } from '../page/status/useFailureHint';
import { ListEnd } from './ListEnd';
import { keyOf, type ListHandle, ListView, type ListViewProps } from './ListView';
import { useMovedRows } from './scrolling/useMovedRows';
import type { Pages } from './usePages';

export type PagedListHandle = ListHandle & { refresh: () => void };

export type QueryListProps<Row> = Omit<
  ListViewProps<Row>,
  | 'id'
  | 'rows'
  | 'footer'
  | 'empty'
  | 'onPull'
  | 'isPulled'
  | 'loadedAt'
  | 'onEnd'
  | 'onSight'
  | 'ref'
  | 'frame'
> & {
  query: Omit<Pages<Row>, 'lastPage'>;
  /** The toast with the number of rows after each load. `null` or an empty text shows none. */
  countText?: ((count: number) => string) | null;
  /** Shown under the very last row. */
  endText?: string;
  /** Loads further pages by a button instead of by scrolling. */
  hasMoreButton?: boolean;
  /** Shows only the first page, with a button that calls this to open the whole list. */
  openAll?: () => void;
  ref?: Ref<PagedListHandle>;
};

/** Shows a list from the server, also while it is loading, empty or has failed. */
export function QueryList<Row>({ query, countText = inAll, ref, ...props }: QueryListProps<Row>) {
  const { endText = '没有更多数据!', hasMoreButton = false, openAll, ...look } = props;
  const { rowKey } = look;
  const { id, rows, recordCount, status, loadedAt, refresh } = query;
  const list = useRef<ListHandle>(null);
  useImperativeHandle(ref, () => ({
    refresh,
    scrollToStart: (animated) => list.current?.scrollToStart(animated),
  }));

  const ownKey = rowKey && ((row: Row) => keyOf(row, rowKey));
  const moved = useMovedRows(id, rows, ownKey);
  function noteSight(first: number, last: number, isAtTop: boolean) {
    moved.note(first, last, isAtTop);
    query.see({ first, last, keyOf: ownKey });
  }

  const isFront = useIsFront();
  const tellCount = useEffectEvent(() => {
    if (!recordCount || !countText || !isFront || query.isRefreshing || query.hasComeQuietly) return;
    const text = countText(recordCount);
    if (text) globalToast.remark(text);
  });
  useEffect(() => tellCount(), [loadedAt]);
  const tellFailureAgain = useFailureHint(query.failure, query.updatedAt);
  function pull() {
    tellFailureAgain();
    query.pull();
  }
  // A number must not lie over another list.
  useEffect(() => globalToast.endRemark, [id, isFront]);

  return (
    <ListView
      {...look}
      ref={list}
      frame={moved.list}
      id={id}
      rows={rows}
      footer={rows.length > 0 && <ListEnd {...{ query, endText, hasMoreButton, openAll }} />}
      empty={<StatusView status={status} loading={query.isLoading} onRetry={refresh} />}
      onPull={pull}
      isPulled={query.isPulled}
      loadedAt={loadedAt}
      onSight={noteSight}
      onEnd={hasMoreButton || openAll || query.hasFailedAtEnd ? undefined : query.loadMore}
    />
  );
}

const inAll = (count: number) => `共${count}条数据`;
