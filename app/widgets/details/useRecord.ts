import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { get, post } from '../../core/http/request';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, Replies } from '../../domain/replies/replies';
import { type ListViewStatus, listStatusOf } from '../lists/statuses';
import { useScreenReload } from '../page/useScreenReload';
import { useWhenInFront } from '../page/useWhenInFront';

type Missing = undefined | null | false;

const JUST_NOW = 5000;

/** Sections are drawn one after the other. What one of them has just got isn't asked for again. */
const isOutOfDate = (query: { state: { dataUpdatedAt: number }; observers: readonly unknown[] }) =>
  query.observers.length < 2 || Date.now() - query.state.dataUpdatedAt > JUST_NOW;

/**
 * One answer of the server: the record of a detail, or something that stands beside it. Without `fields`, as long as
 * the record that they come from is missing, nothing is asked.
 */
export const useRecord = <P extends Path>(path: P, fields: object | Missing, method?: 'get' | 'post') =>
  useAnswer<NonNullable<Replies[P]>>(path, fields, method);

export type RecordQuery<Data> = ReturnType<typeof useAnswer<Data>>;

function useAnswer<Data>(path: Path, fields: object | Missing, method = 'get') {
  const sent = withoutEmpty(fields || {});
  const queryKey = ['record', method, path, sent];
  const client = useQueryClient();
  const { data, error, isError, isFetching, refetch } = useQuery({
    queryKey,
    enabled: !!fields,
    refetchOnMount: isOutOfDate,
    queryFn: async ({ signal }) => {
      const ask = method === 'post' ? post : get;
      return ((await ask(path, sent, signal)) ?? null) as Data | null;
    },
  });

  const load = () => {
    if (fields) void refetch();
  };
  const reloadScreen = useScreenReload(load);

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    reloadScreen();
    // Joins the request that has just begun.
    void refetch({ cancelRefetch: false }).then(() => setIsPulled(false));
  }

  const hasFailed = isError && !isFetching;
  return {
    /** `undefined` until it has come, `null` when the server has none. A failed reload keeps the earlier one. */
    record: data,
    /** Why there is no record; empty while there is hope, or a record. */
    status: (hasFailed && data === undefined ? listStatusOf(error) : '') as ListViewStatus,
    isLoading: isFetching && data === undefined,
    /** Of the last load, also when an earlier record is still there. */
    failure: hasFailed ? error : null,
    /** Puts in what was learned by another way: a number that was uncovered, a switch that the broker turned. */
    change(changes: Partial<Data>) {
      const known = client.getQueryData<Data>(queryKey);
      if (known) client.setQueryData(queryKey, { ...known, ...changes });
    },
    /** Loads this record again, at once. */
    retry: load,
    /** Loads all records of the screen again, as the broker asked for by hand. */
    pull,
    isPulled,
    /** Loads this record again; behind another screen it waits until the broker is back. */
    refresh: useWhenInFront(load),
    /** The same for all records of the screen. */
    refreshAll: useWhenInFront(reloadScreen),
  };
}
