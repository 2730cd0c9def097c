import { hashKey } from '@tanstack/react-query';
import { type ComponentType, useState } from 'react';

import type { Path, RowOf, Sent } from '../../domain/replies/replies';
import { usePages } from './usePages';

export type RequestProps<Row> = {
  dataSource: Row[];
  recordCount: number;
  dataLoading: boolean;
  reLoading: boolean;
  status: string;
  /** Loads with these fields. If `replace` is false, it adds the next page instead. */
  onRequest: (params?: object, replace?: boolean) => void;
  /** Like `onRequest`, but empties the list first. */
  onInitRequest: (params?: object) => void;
};

/** Hands a component a list from the server and the functions that load it. New screens use `usePages`. */
export const withRequest =
  <P extends Path>(path: P, method: 'get' | 'post' = 'get', loadAtOnce = false) =>
  <Props extends RequestProps<RowOf<P>>>(Component: ComponentType<Props>) =>
    function WithRequest(props: Omit<Props, keyof RequestProps<RowOf<P>>>) {
      const [asked, setAsked] = useState<object | undefined>(loadAtOnce ? {} : undefined);
      const query = usePages({ path, method, fields: asked as Sent<P>, enabled: !!asked });
      const { isLoading, isPulled, isLoadingMore } = query;

      const load = (params: object, again: () => void) =>
        asked && hashKey([params]) === hashKey([asked]) ? again() : setAsked(params);

      return (
        <Component
          {...(props as Props)}
          dataSource={query.rows}
          recordCount={query.recordCount}
          status={query.status}
          reLoading={isLoading}
          dataLoading={isPulled || isLoadingMore}
          onInitRequest={(params = {}) => load(params, query.refresh)}
          onRequest={(params = {}, replace = true) => (replace ? load(params, query.pull) : query.loadMore())}
        />
      );
    };
