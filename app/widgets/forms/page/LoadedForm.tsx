import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useId, useState } from 'react';

import { Page } from '../../page/Page';
import { listStatusOf, reasonOf } from '../../page/status/statuses';
import { StatusView } from '../../page/status/StatusView';

type Props<Data> = {
  /** The title of the page that shows while the record is loading. */
  title: string;
  load: (signal: AbortSignal) => Data | Promise<Data>;
  children: (record: Data) => ReactNode;
};

/**
 * Shows a form once its record has been loaded, or why that has failed: an empty form could be saved
 * over the record. It is loaded once, so that the form keeps what is typed.
 */
export function LoadedForm<Data>({ title, load, children }: Props<Data>) {
  const opening = useId();
  const query = useQuery({ queryKey: ['form', opening], queryFn: ({ signal }) => load(signal), gcTime: 0 });
  const [loaded, setLoaded] = useState<{ record: Data }>();
  if (!loaded && query.isSuccess) setLoaded({ record: query.data });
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
