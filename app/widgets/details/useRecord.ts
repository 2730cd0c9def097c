import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { get, post } from '../../core/http/request';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, Replies } from '../../domain/replies/replies';
import { type ListViewStatus, listStatusOf } from '../lists/statuses';
import { useScreenReload } from '../page/useScreenReload';
import { useWhenInFront } from '../page/useWhenInFront';

type Missing = undefined | null | false;

/** Sections are drawn one after the other. What has just come for the page isn't asked for again. */
const JUST_NOW = { forAnother: 5000, ahead: 500 };

type Known = { state: { dataUpdatedAt: number }; observers: readonly unknown[] };

const isOutOfDate = ({ state, observers }: Known) =>
  Date.now() - state.dataUpdatedAt > (observers.length < 2 ? JUST_NOW.ahead : JUST_NOW.forAnother);

/** What is asked of the office. */
export type Question = readonly [path: Path, fields: object];

function questionOf<Data>([path, fields]: Question, method = 'get') {
  const sent = withoutEmpty(fields);
  return {
    queryKey: ['record', method, path, sent],
    queryFn: async ({ signal }: { signal: AbortSignal }) => {
      const ask = method === 'post' ? post : get;
      return ((await ask(path, sent, signal)) ?? null) as Data | null;
    },
  };
}

/**
 * One answer of the server: the record of a detail, or something that stands beside it. Without `fields`, as long as
 * the record that they come from is missing, nothing is asked. `next` names what the page's sections will ask, which
 * then goes out while the head of the page is still being drawn.
 */
export const useRecord = <P extends Path>(
  path: P,
  fields: object | Missing,
  method?: 'get' | 'post',
  next?: (record: NonNullable<Replies[P]>) => Question[],
) => useAnswer<NonNullable<Replies[P]>>(path, fields, method, next);

export type RecordQuery<Data> = ReturnType<typeof useAnswer<Data>>;

function useAnswer<Data>(
  path: Path,
  fields: object | Missing,
  method?: 'get' | 'post',
  next?: (record: Data) => Question[],
) {
  const client = useQueryClient();
  const { queryKey, queryFn } = questionOf<Data>([path, fields || {}], method);
  const { data, error, isError, isFetching, refetch } = useQuery({
    queryKey,
    enabled: !!fields,
    refetchOnMount: isOutOfDate,
    queryFn: async (context) => {
      const record = await queryFn(context);
      if (record) next?.(record).forEach((question) => void client.prefetchQuery(questionOf(question)));
      return record;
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
