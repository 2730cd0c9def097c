import { NavigationRouteContext } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useContext, useState } from 'react';

import { get, post } from '../../core/http/request';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, Replies, Sent } from '../../domain/replies/replies';
import { useWhenInFront } from '../page/front/useWhenInFront';
import { type ListViewStatus, listStatusOf } from '../page/status/statuses';
import { useScreenReload } from '../page/useScreenReload';

type Missing = undefined | null | false;

/** For so long, what one section of a screen has got counts for those that are drawn after it. */
const JUST_NOW = 5000;

type Known = { observers: readonly { options: { meta?: { screen?: string } } }[] };

/** Another screen always asks: it may have been opened because something has changed. */
const freshOn = (screen?: string) => (known: Known) => {
  const sections = known.observers.filter(({ options }) => options.meta?.screen === screen);
  return sections.length > 1 ? JUST_NOW : 0;
};

/**
 * One answer of the server: the record of a detail, or something that stands beside it. Without `fields`, as long as
 * the record that they come from is missing, nothing is asked.
 */
export const useRecord = <P extends Path>(path: P, fields: Sent<P> | Missing, method?: 'get' | 'post') =>
  useAnswer<NonNullable<Replies[P]>>(path, fields, method);

export type RecordQuery<Data> = ReturnType<typeof useAnswer<Data>>;

function useAnswer<Data>(path: Path, fields: object | Missing, method: 'get' | 'post' = 'get') {
  const client = useQueryClient();
  const screen = useContext(NavigationRouteContext)?.key;
  const sent = withoutEmpty(fields || {});
  const queryKey = ['record', method, path, sent];
  const query = useQuery({
    queryKey,
    queryFn: async ({ signal }) => {
      const ask = method === 'post' ? post : get;
      return ((await ask(path, sent, signal)) ?? null) as Data | null;
    },
    enabled: !!fields,
    meta: { screen },
    staleTime: freshOn(screen),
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
    // Holds for every screen that shows it, also for one that opens before this one is back in front.
    void client.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
    // A record may exist by now, and a request under way would still bring the old one.
    if (known?.data === null || known?.fetchStatus === 'fetching') load();
    else loadInFront();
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
