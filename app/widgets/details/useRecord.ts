import { NavigationRouteContext } from '@react-navigation/native';
import { type Query, useQuery, useQueryClient } from '@tanstack/react-query';
import { useContext, useState } from 'react';

import { get, getUnchanged, post } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { Path, Replies, Sent } from '../../domain/replies/replies';
import { useKeptUpToDate } from '../page/front/useKeptUpToDate';
import { useWhenInFront } from '../page/front/useWhenInFront';
import { type ListViewStatus, listStatusOf, stillHeld } from '../page/status/statuses';
import { useScreenReload } from '../page/useScreenReload';

type Missing = undefined | null | false;

const asks = { get, getUnchanged, post };
type Method = keyof typeof asks;

/** In ms: for this long a record from one section is reused by sections that are drawn after it. */
const JUST_NOW = 5000;

type Known = { observers: readonly { options: { meta?: { screen?: string } } }[] };

/**
 * On another screen the record is always loaded anew: that screen may have been
 * opened because the record has changed.
 */
const freshOn = (screen?: string) => (known: Known) => {
  const sections = known.observers.filter(({ options }) => options.meta?.screen === screen);
  return sections.length > 1 ? JUST_NOW : 0;
};

/**
 * Loads the record of a detail, or another one that the page shows. Without `fields`
 * nothing is asked: pass undefined as long as the record that they come from is missing.
 */
export const useRecord = <P extends Path, Names extends PropertyKey>(
  path: P,
  fields: Sent<P, Names> | Missing,
  method?: Method,
) => useAnswer<NonNullable<Replies[P]>>(path, fields, method);

export type RecordQuery<Data> = ReturnType<typeof useAnswer<Data>>;

function useAnswer<Data>(path: Path, fields: object | Missing, method: Method = 'get') {
  const client = useQueryClient();
  const { key: screen, name } = useContext(NavigationRouteContext) ?? {};
  const sent = withoutEmpty(fields || {});
  const queryKey = ['record', method, path, sent];
  const query = useQuery({
    queryKey,
    queryFn: async ({ signal }) => ((await asks[method](path, sent, signal)) ?? null) as Data | null,
    enabled: !!fields,
    meta: { screen, name },
    staleTime: freshOn(screen),
  });
  const { error, isError, isFetching, refetch } = query;
  // If the record has changed since it was cached, the old one isn't shown meanwhile.
  const [wasChanged] = useState(() => !!client.getQueryState(queryKey)?.isInvalidated);
  const data = wasChanged && !query.isFetchedAfterMount ? undefined : stillHeld(query);

  // A moment later: sections that are told of a change together then share one request.
  const load = () => {
    if (fields) queueMicrotask(() => void refetch({ cancelRefetch: false }));
  };
  const loadInFront = useWhenInFront(load);
  useKeptUpToDate(data === undefined ? 0 : query.dataUpdatedAt, error, load);

  /** Ends a request that would still return the old record. Returns whether there was one. */
  function cancel() {
    const isLoading = client.getQueryState(queryKey)?.fetchStatus === 'fetching';
    void client.cancelQueries({ queryKey, exact: true });
    return isLoading;
  }

  function refresh() {
    const wasLoading = cancel();
    // Marks the cached record as outdated for all screens, also for one that opens
    // before this one is back in front.
    void client.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
    // Not postponed if one was being loaded, or if there was none: there may be one now.
    if (wasLoading || client.getQueryData(queryKey) === null) load();
    else loadInFront();
  }
  const reloadScreen = useScreenReload(refresh);

  const [isPulled, setIsPulled] = useState(false);
  function pull() {
    setIsPulled(true);
    reloadScreen();
    // Waits for the request that has just begun, instead of sending another.
    void refetch({ cancelRefetch: false }).then(() => setIsPulled(false));
  }

  const hasFailed = isError && !isFetching;
  return {
    /**
     * `undefined` until it has been loaded, `null` if the server has none. If a reload
     * fails, the earlier record stays, unless the broker may no longer see it.
     */
    record: data,
    /** Why there is no record. Empty while it loads and when it is there. */
    status: (hasFailed && data === undefined ? listStatusOf(error) : '') as ListViewStatus,
    isLoading: isFetching && data === undefined,
    /** The failure of the last load, even if an earlier record is still there. */
    failure: hasFailed ? error : null,
    /** Whether the record is being loaded again, or that has failed. */
    mayHaveChanged: data !== undefined && (isFetching || isError),
    /** When the record last came, in ms; 0 before. */
    updatedAt: query.dataUpdatedAt,
    /**
     * Changes fields of the loaded record without a request, such as a number that was
     * uncovered or a switch that the broker turned. That ends a request which would return
     * the old ones. It `reloads` then, unless the caller does so once the change is stored.
     */
    change(changes: Partial<Data>, { reloads = true } = {}) {
      const known = client.getQueryData<Data>(queryKey);
      if (!known) return;
      const wasLoading = cancel();
      client.setQueryData(queryKey, { ...known, ...changes });
      if (wasLoading && reloads) load();
    },
    /** Replaces the whole answer, if it isn't a record with fields. */
    replace(answer: Data) {
      client.setQueryData(queryKey, answer);
    },
    /** Loads this record again at once, and not by a request from before this. Only a first load goes on. */
    retry() {
      if (client.getQueryData(queryKey) !== undefined) cancel();
      load();
    },
    /** Loads all records of the screen again, after the broker has pulled the page down. */
    pull,
    isPulled,
    /** Loads this record again; behind another screen only when the broker is back. */
    refresh,
    /** The same as `refresh` for all records of the screen. */
    refreshAll: reloadScreen,
  };
}

/** Empties all records that a screen shows, until it is told to load them again. */
export function emptyRecords(screen: string) {
  const isShown = ({ observers }: Query) => observers.some(({ options }) => options.meta?.name === screen);
  for (const query of queryClient.getQueryCache().findAll({ predicate: isShown })) query.reset();
}
