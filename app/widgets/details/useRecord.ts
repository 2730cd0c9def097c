import { NavigationRouteContext } from '@react-navigation/native';
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query';
import { useContext, useState } from 'react';

import { get, post } from '../../core/http/request';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, Replies, Sent } from '../../domain/replies/replies';
import { useWhenInFront } from '../page/front/useWhenInFront';
import { type ListViewStatus, listStatusOf } from '../page/status/statuses';
import { useScreenReload } from '../page/useScreenReload';

type Missing = undefined | null | false;

/**
 * Sections are drawn one after the other. What has just come for one isn't asked for again by the next of the same
 * screen. Whoever opens another screen may do so because something has changed.
 */
const JUST_NOW = { forAnother: 5000, ahead: 500 };

/** When the answers came that were asked for ahead of their screen. */
const cameAhead = new WeakMap<object, number>();

type Known = {
  state: { dataUpdatedAt: number; isInvalidated: boolean };
  observers: readonly { options: { meta?: { screen?: string } } }[];
};

const isOutOfDateOn = (screen?: string) => (known: Known) => {
  const { dataUpdatedAt: cameAt, isInvalidated } = known.state;
  const sections = known.observers.filter(({ options }) => options.meta?.screen === screen);
  const ahead = cameAhead.get(known) === cameAt ? JUST_NOW.ahead : 0;
  return isInvalidated || Date.now() - cameAt >= (sections.length < 2 ? ahead : JUST_NOW.forAnother);
};

/** What is asked of the office; without fields nothing is. */
export type Question = readonly [path: Path, fields: object | Missing];

/** What the sections of a page will ask, which then goes out while the head of the page is still being drawn. */
type Next<Data> = (record: Data) => Question[];

function questionOf<Data>(
  client: QueryClient,
  [path, fields]: Question,
  method: 'get' | 'post' = 'get',
  next?: Next<Data>,
) {
  const sent = withoutEmpty(fields || {});
  return {
    queryKey: ['record', method, path, sent],
    queryFn: async ({ signal }: { signal: AbortSignal }) => {
      const ask = method === 'post' ? post : get;
      const record = ((await ask(path, sent, signal)) ?? null) as Data | null;
      if (record) next?.(record).forEach((question) => askAhead(client, question));
      return record;
    },
  };
}

/** Asks for what is about to be shown, unless it has just come. */
export function askAhead<Data>(client: QueryClient, question: Question, next?: Next<Data>) {
  const [, fields] = question;
  if (!fields) return;
  const asked = questionOf(client, question, 'get', next);
  const known = client.getQueryCache().build(client, asked);
  const before = known.state.dataUpdatedAt;
  // For a screen that shows it already this is a reload.
  const isAhead = !known.getObserversCount();
  void client.prefetchQuery({ ...asked, staleTime: JUST_NOW.forAnother }).then(() => {
    const cameAt = known.state.dataUpdatedAt;
    if (isAhead && cameAt !== before) cameAhead.set(known, cameAt);
  });
}

/**
 * One answer of the server: the record of a detail, or something that stands beside it. Without `fields`, as long as
 * the record that they come from is missing, nothing is asked.
 */
export const useRecord = <P extends Path>(
  path: P,
  fields: Sent<P> | Missing,
  method?: 'get' | 'post',
  next?: Next<NonNullable<Replies[P]>>,
) => useAnswer<NonNullable<Replies[P]>>(path, fields, method, next);

export type RecordQuery<Data> = ReturnType<typeof useAnswer<Data>>;

function useAnswer<Data>(path: Path, fields: object | Missing, method?: 'get' | 'post', next?: Next<Data>) {
  const client = useQueryClient();
  const question = questionOf<Data>(client, [path, fields], method, next);
  const { queryKey } = question;
  const screen = useContext(NavigationRouteContext)?.key;
  const query = useQuery({
    ...question,
    enabled: !!fields,
    meta: { screen },
    refetchOnMount: isOutOfDateOn(screen),
  });
  const { error, isError, isFetching, refetch } = query;
  // Whoever opens a record that has changed meanwhile doesn't get to see what it was.
  const [wasChanged] = useState(() => !!client.getQueryState(queryKey)?.isInvalidated);
  const mayNotSee = isError && listStatusOf(error) === 'no-permission';
  const data = mayNotSee || (wasChanged && !query.isFetchedAfterMount) ? undefined : query.data;

  const load = () => {
    if (fields) void refetch();
  };
  const loadInFront = useWhenInFront(load);

  function refresh() {
    const known = client.getQueryState(queryKey);
    // A record may exist by now, and a request under way would still bring the old one.
    if (known?.data === null || known?.fetchStatus === 'fetching') return load();
    // Holds for every screen that shows it, also for one that opens before this one is back in front.
    void client.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
    loadInFront();
  }
  const reloadScreen = useScreenReload(refresh);

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    reloadScreen();
    // Joins the request that has just begun.
    void refetch({ cancelRefetch: false }).then(() => setIsPulled(false));
  }

  const hasFailed = isError && !isFetching;
  return {
    /**
     * `undefined` until it has come, `null` when the server has none. A failed reload keeps the earlier one, unless the
     * broker may no longer see it.
     */
    record: data,
    /** Why there is no record. Empty while it loads, and once it is there. */
    status: (hasFailed && data === undefined ? listStatusOf(error) : '') as ListViewStatus,
    isLoading: isFetching && data === undefined,
    /** Why the last load failed, also when an earlier record is still there. */
    failure: hasFailed ? error : null,
    /** Puts in what was learned by another way: a number that was uncovered, a switch that the broker turned. */
    change(changes: Partial<Data>) {
      const known = client.getQueryData<Data>(queryKey);
      if (!known) return;
      client.setQueryData(queryKey, { ...known, ...changes });
      // A request under way would still bring the old one.
      if (client.getQueryState(queryKey)?.fetchStatus === 'fetching') load();
    },
    /** Puts in another answer, where the answer isn't a record of fields. */
    replace(answer: Data) {
      client.setQueryData(queryKey, answer);
    },
    /** Drops a record to which a newer one is on its way, unless another screen shows it too. */
    dropOutdated() {
      const known = client.getQueryCache().find({ queryKey, exact: true });
      if (known?.state.fetchStatus === 'fetching' && known.observers.length < 2)
        client.removeQueries({ queryKey, exact: true });
    },
    /** Loads this record again, at once. */
    retry: load,
    /** Loads all records of the screen again, as the broker asked for by hand. */
    pull,
    isPulled,
    /** Loads this record again; behind another screen it waits until the broker is back. */
    refresh,
    /** The same for all records of the screen. */
    refreshAll: reloadScreen,
  };
}
