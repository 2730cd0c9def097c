import type { ReactNode } from 'react';
import { useEffect, useEffectEvent } from 'react';

import type { Path, Replies, RowOf, Sent } from '../../domain/replies/replies';
import { QueryList, type QueryListProps } from './QueryList';
import { usePages } from './usePages';

export type PathListProps<P extends Path> = Omit<
  QueryListProps<RowOf<P>>,
  'query' | 'renderRow' | 'rowKey' | 'header'
> & {
  url: P;
  /** `quit` asks for the houses of brokers who have left. If there are none, all have been claimed. */
  params: { quit?: unknown; pageSize?: number; [field: string]: unknown };
  renderItem: (row: RowOf<P>, index: number) => ReactNode;
  /** The field that tells the rows apart. */
  keyExtractor?: string;
  renderHeader?: () => ReactNode;
  /** Called for each page that has been loaded. */
  onSuccess?: (page: number, result: Replies[P]) => void;
};

/** A `PagedList` that is given as a path with its fields. New screens use `usePages`. */
export function PathList<P extends Path>({
  url,
  params,
  renderItem,
  keyExtractor,
  renderHeader,
  ...props
}: PathListProps<P>) {
  const { onSuccess, ...look } = props;
  const query = usePages({
    path: url,
    fields: params as Sent<P>,
    emptyStatus: params.quit ? 'no-data-claim' : 'no-data-search',
  });

  const { lastPage } = query;
  const tell = useEffectEvent(() => lastPage && onSuccess?.(lastPage.number, lastPage.answer as Replies[P]));
  useEffect(() => void tell(), [lastPage]);

  return (
    <QueryList
      {...look}
      query={query}
      renderRow={renderItem}
      rowKey={keyExtractor as keyof RowOf<P>}
      header={renderHeader?.()}
    />
  );
}
