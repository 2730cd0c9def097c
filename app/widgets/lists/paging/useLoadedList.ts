import { hashKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { get, post } from '../../../core/http/request';
import { withoutEmpty } from '../../../core/tool/emptiness';
import type { Path, Sent } from '../../../domain/replies/replies';
import { useWhenInFront } from '../../page/front/useWhenInFront';
import { isTypedOn } from '../isTypedOn';
import { type Answer, readRows } from '../readRows';
import {
  type LoadedList,
  type LoadedPage,
  nothingLoaded,
  pagesDue,
  pagesInSight,
  type Sight,
  withPages,
} from './loadedList';
import { withMoved } from './seams';

const PAGE_SIZE = 20;

export type Source<P extends Path, Names extends PropertyKey = never> = {
  path: P;
  method?: 'get' | 'post';
  /** What the server is asked for. With `pageSize` for another number of rows than its own. */
  fields?: Sent<P, Names>;
  /** False while something that the fields need is still missing. */
  enabled?: boolean;
  /** For how long, in ms, rows from the cache are shown without asking again. */
  staleTime?: number;
};

type Page<Row> = LoadedPage<Row> & { answer: Answer<Row> };

type List<Row> = LoadedList<Row> & {
  /** The page that came last. */
  lastPage: Page<Row>;
  /** Whether the screen tells what is in sight. If not, it draws all rows at once. */
  isWatched: boolean;
  /** Whether it was last loaded anew without the broker's asking. */
  hasComeQuietly: boolean;
};

type Fields = { pageSize?: number; keyword?: string };
type Key = [string, string, Path, Fields];

const textApart = ([kind, method, path, { keyword = '', ...fields }]: Key) =>
  [keyword, [kind, method, path, fields]] as const;

const atTop = { first: 0, last: 0 };
const everything = { first: 0, last: Infinity };

/** In ms. Without a line, each scroll would only fail again. */
const AFTER_A_FAILURE = 5000;

/** The rows of a list as far as they are loaded, and the requests for more of them. */
export function useLoadedList<Row>({ path, method = 'get', enabled, staleTime, ...source }: Source<Path>) {
  const fields = withoutEmpty(source.fields ?? {}) as Fields;
  const { pageSize = PAGE_SIZE } = fields;
  const queryKey: Key = ['pages', method, path, fields];
  const id = hashKey(queryKey);
  const client = useQueryClient();

  async function loadPage(number: number, signal: AbortSignal): Promise<Page<Row>> {
    const ask = method === 'post' ? post : get;
    const answer = (await ask(path, { ...fields, currentPage: number }, signal)) as Answer<Row>;
    const page = readRows(answer);
    // Not every list says how many pages or rows it has.
    const pageCount = page.pageCount ?? (page.recordCount && page.recordCount / pageSize);
    const isLast = !page.rows.length || (pageCount ? number >= pageCount : page.rows.length < pageSize);
    return { number, answer, ...page, isLast, loadedAt: Date.now() };
  }

  const sight = useRef<Sight<Row> & { id?: string }>(atTop);
  const hasTold = () => sight.current.id === id;
  const known = () => client.getQueryData<List<Row>>(queryKey);
  function sees() {
    if (hasTold()) return sight.current;
    return known()?.isWatched ? atTop : everything;
  }

  /** The pages that the next request adds. Without them it loads anew what the broker sees. */
  const added = useRef<readonly number[]>(undefined);
  /** Whether the next request, or the one that is on its way, is none of the broker's asking. */
  const isQuiet = useRef(false);
  const isComingQuietly = useRef(false);

  const query = useQuery({
    queryKey,
    enabled,
    staleTime,
    queryFn: async ({ signal }): Promise<List<Row>> => {
      const load = (numbers: readonly number[]) =>
        Promise.all(numbers.map((number) => loadPage(number, signal)));
      const more = added.current;
      const hasComeQuietly = isQuiet.current;
      // Further pages come because he scrolls.
      isComingQuietly.current = hasComeQuietly || !!more;
      added.current = undefined;
      isQuiet.current = false;

      const list = known();
      if (more && list?.seam) {
        // If it fails, he only misses some rows. All further pages would wait for another try.
        const [page] = await load(more).catch(() => []);
        return { ...withMoved(list, page?.rows ?? [], sees()), lastPage: page ?? list.lastPage };
      }

      let before: LoadedList<Row> = list ?? nothingLoaded;
      let pages = await load(more ?? pagesInSight(before, sees()));
      const isWatched = hasTold() || !!known()?.isWatched;
      if (!more && !pages[0].rows.length && pages[0].number > 1) {
        // The list has become so short that it ends above what he saw.
        pages = await load([1]);
        before = nothingLoaded;
        sight.current = atTop;
      }
      return {
        ...withPages(before, pages, sees(), !more),
        lastPage: pages[pages.length - 1],
        isWatched,
        hasComeQuietly,
      };
    },
    // While the broker types on, what was found so far stays.
    placeholderData: (found, last) =>
      enabled !== false && last && isTypedOn(textApart(last.queryKey as Key), textApart(queryKey))
        ? found
        : undefined,
    // Comparing thousands of old rows with new ones would cost more than drawing them.
    structuralSharing: false,
  });

  /** Loads what is due, unless something is being loaded. */
  async function add(dueIn: (list: List<Row>) => readonly number[]) {
    const { data, fetchStatus } = client.getQueryState<List<Row>>(queryKey) ?? {};
    const numbers = data && fetchStatus === 'idle' ? dueIn(data) : [];
    if (!numbers.length) return;
    added.current = numbers;
    return query.refetch();
  }

  // Two lists with the same rows would load the pages of one another for ever.
  const loadNear = useWhenInFront(() => {
    const hasJustFailed = query.isError && Date.now() - query.errorUpdatedAt < AFTER_A_FAILURE;
    if (!hasJustFailed) void add((list) => pagesDue(list, sees()));
  });
  // What has come may have moved the rest.
  const goOn = useEffectEvent(loadNear);
  useEffect(() => goOn(), [query.data]);

  return {
    id,
    query,
    /** To be called with what he sees whenever he scrolls. */
    see(next: Sight<Row>) {
      sight.current = { ...next, id };
      loadNear();
    },
    loadNext: () =>
      add((list) => {
        const due = pagesDue(list, sees());
        return due.length || list.isLast ? due : [list.to + 1];
      }),
    /** Loads it anew in its place, without a word. `hasChanged`: what is already on its way isn't new enough. */
    loadQuietly({ hasChanged = false } = {}) {
      const isIdle = client.getQueryState(queryKey)?.fetchStatus === 'idle';
      if (!isIdle && !hasChanged) return;
      // The broker may have asked for what is on its way.
      isQuiet.current = isIdle || isComingQuietly.current;
      void query.refetch();
    },
    /** Loads the first page again, for a list that is at its top. */
    loadTop() {
      sight.current = atTop;
      return query.refetch();
    },
    /** The same, but empties the list until then. */
    startAnew() {
      sight.current = atTop;
      void client.resetQueries({ queryKey, exact: true });
    },
  };
}
