import type { ReactNode } from 'react';
import { useEffect, useEffectEvent } from 'react';

import type { PageResult } from '../../domain/pages';
import { QueryList, type QueryListProps } from './QueryList';
import { usePages } from './usePages';

type PathListProps<Row> = Omit<QueryListProps<Row>, 'query' | 'renderRow' | 'rowKey' | 'header'> & {
  url: string;
  /** `quit` asks for the houses of brokers who left: none of them means that all were claimed. */
  params: { quit?: unknown; pageSize?: number; [field: string]: unknown };
  renderItem: (row: Row, index: number) => ReactNode;
  /** The field that tells the rows apart. */
  keyExtractor?: string;
  renderHeader?: () => ReactNode;
  /** Called for each page that has come. */
  onSuccess?: (page: number, result: PageResult<Row>) => void;
};

/** A list of the server, given as a path with its fields or as a query of the screen's own. */
export function PagedList<Row>(props: QueryListProps<Row> | PathListProps<Row>) {
  return 'url' in props ? <PathList {...props} /> : <QueryList {...props} />;
}

function PathList<Row>({
  url,
  params,
  renderItem,
  keyExtractor,
  renderHeader,
  ...props
}: PathListProps<Row>) {
  const { onSuccess, ...look } = props;
  const query = usePages<Row>({
    path: url,
    fields: params,
    emptyStatus: params.quit ? 'no-data-claim' : 'no-data-search',
  });

  const { lastPage } = query;
  const tell = useEffectEvent(
    () => lastPage && onSuccess?.(lastPage.number, lastPage.answer as PageResult<Row>),
  );
  useEffect(() => void tell(), [lastPage]);

  return (
    <QueryList
      {...look}
      query={query}
      renderRow={renderItem}
      rowKey={keyExtractor as keyof Row}
      header={renderHeader?.()}
    />
  );
}
