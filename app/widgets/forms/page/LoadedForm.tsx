import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';

import { Page } from '../../page/Page';
import { listStatusOf, reasonOf } from '../../page/status/statuses';
import { StatusView } from '../../page/status/StatusView';

type Props<Data> = {
  /** The title of the page that shows while the record is loading. */
  title: string;
  query: UseQueryResult<Data>;
  children: (record: Data) => ReactNode;
};

/**
 * Shows a form once its record has been loaded, or why that has failed: an empty form could be saved
 * over the record. Later answers of the query are ignored, so that the form keeps what is typed.
 */
export function LoadedForm<Data>({ title, query, children }: Props<Data>) {
  const [loaded, setLoaded] = useState<{ record: Data }>();
  // An answer from the cache may be out of date.
  if (!loaded && query.isSuccess && query.isFetchedAfterMount) setLoaded({ record: query.data });
  if (loaded) return children(loaded.record);

  const hasFailed = query.isError && !query.isFetching;
  return (
    <Page title={title}>
      <StatusView
        loading={!hasFailed}
        status={hasFailed ? listStatusOf(query.error) : ''}
        reason={reasonOf(query.error)}
        onRetry={() => void query.refetch()}
      />
    </Page>
  );
}
