import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';

import { Missing } from '../../../core/http/failures';
import { Page } from '../../page/Page';
import { listStatusOf } from '../../page/status/statuses';
import { StatusView } from '../../page/status/StatusView';

type Props<Data> = {
  /** The title of the page that is shown until the record has come. */
  title: string;
  query: UseQueryResult<Data>;
  children: (record: Data) => ReactNode;
};

/**
 * Shows a form once its record has come, and says when it can't be had: an empty form could be saved over it.
 * From then on the form keeps what the broker types, whatever the query does.
 */
export function LoadedForm<Data>({ title, query, children }: Props<Data>) {
  const [loaded, setLoaded] = useState<{ record: Data }>();
  // An answer to an earlier visit may be out of date by now.
  if (!loaded && query.isSuccess && query.isFetchedAfterMount) setLoaded({ record: query.data });
  if (loaded) return children(loaded.record);

  const hasFailed = query.isError && !query.isFetching;
  return (
    <Page title={title}>
      <StatusView
        loading={!hasFailed}
        status={hasFailed ? listStatusOf(query.error) : ''}
        reason={query.error instanceof Missing ? query.error.message : undefined}
        onRetry={() => void query.refetch()}
      />
    </Page>
  );
}
