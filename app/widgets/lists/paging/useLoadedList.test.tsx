/*
 * Tests the paged list through its hook, with server answers given by hand so that a test decides
 * what arrives when. `openList` draws the hook, answers the first pages and returns helpers that
 * share one count of requests. Rows are plain numbers, so a gap or a wrong order shows at once.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { answerByHand } from '../../../testing/answerByHand';
import { FrontContext } from '../../page/front/useIsFront';
import type { Sight } from './loadedList';
import { useLoadedList } from './useLoadedList';

/** A list of which the first pages have come. */
async function openList(pageCount: number, total: number) {
  const { request, asked } = answerByHand();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  const path = '/security/business/complaint/pageComplaintList';
  let isFront = true;
  const { result, rerender } = await renderHook(() => useLoadedList<number>({ path }), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <FrontContext value={isFront}>{children}</FrontContext>
      </QueryClientProvider>
    ),
  });
  const list = {
    asked,
    request,
    // Requests count from 1 over the whole test: after `openList(5, 100)` a reload is request 6.
    answer: async (count: number, page: object) => (await request(count)).answer(page),
    // The promise is dropped with `void`, as `act` would otherwise wait for an answer that the
    // test gives only afterwards.
    reload: () => act(async () => void result.current.query.refetch()),
    reloadQuietly: () => act(async () => result.current.loadQuietly({ hasChanged: true })),
    hasComeQuietly: () => result.current.query.data?.hasComeQuietly,
    loadNext: () => act(async () => void result.current.loadNext()),
    see: (first: number, { keyOf }: Pick<Sight<number>, 'keyOf'> = { keyOf: (row) => row }) =>
      act(async () => result.current.see({ first, last: first + 5, keyOf })),
    rows: () => result.current.query.data?.rows,
    cover(isCovered: boolean) {
      isFront = !isCovered;
      return rerender({});
    },
    has: (rows: number) => waitFor(() => expect(result.current.query.data?.rows).toHaveLength(rows)),
    /** The numbers of the pages that were asked for since then. */
    since: (count: number) => asked.slice(count).map(({ query }) => Number(query.currentPage)),
  };
  for (let number = 1; number <= pageCount; number++) {
    if (number > 1) await list.loadNext();
    await list.answer(number, page(number, total));
    await list.has(20 * number);
  }
  return list;
}

/**
 * Both ends count. `Array.from` takes a negative length as 0, so `range(80, 29)` is empty.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** With `gone` the first rows have gone, or so many have come above them. */
function page(number: number, recordCount: number, gone = 0) {
  // `page(3, 99, 1)` holds 41 to 60: places 40 to 59, with each row one further on. `page(3, 103,
  // -3)` holds 37 to 56.
  const first = 20 * (number - 1);
  return { items: range(first, Math.min(first + 20, recordCount) - 1).map((row) => row + gone), recordCount };
}

// Page 5 of 30 rows is empty, so the same load goes on to page 1. Seeing the old place 90 again
// must ask for nothing: page 2 comes through `loadNext`.
it('starts at the top when a list has become so short that it ends above what the broker saw', async () => {
  const { see, reload, answer, has, loadNext, since } = await openList(5, 100);
  await see(90);
  await reload();
  await answer(6, page(5, 30));
  await answer(7, page(1, 30));
  await has(20);
  // The screen still names the old place until it has drawn the shorter list.
  await see(90);
  await loadNext();
  await answer(8, page(2, 30));
  await has(30);
  expect(since(5)).toEqual([5, 1, 2]);
});

// Only page 1 is loaded anew. Row 50 is on page 3, which is still old but has to wait for the
// screen.
it('asks for no pages behind another list, which may have the same rows, until it is back', async () => {
  const { reload, answer, cover, see, request, since } = await openList(3, 100);
  await see(0);
  await reload();
  await answer(4, page(1, 100));
  await cover(true);
  await see(50);
  expect(since(4)).toEqual([]);
  await cover(false);
  await request(5);
  expect(since(4)).toEqual([3]);
});

// Request 2 is never answered, as the reload takes its place. A further page counts as coming
// quietly, so the reload stays quiet too.
it('comes without a word after a change of his, also if a further page was on its way', async () => {
  const { loadNext, request, reloadQuietly, answer, hasComeQuietly } = await openList(1, 100);
  await loadNext();
  await request(2);
  await reloadQuietly();
  await answer(3, page(1, 99));
  await waitFor(() => expect(hasComeQuietly()).toBe(true));
});

// Row 40 moves from page 3 up to page 2, which is asked for again. Its place is chosen when that
// answer comes, by what is in sight then: with 36 the last place seen is 41, so it goes in at 42,
// below rows 41 and 42.
it.each([
  ['where it stood', 20, range(0, 59)],
  ['just below what he sees, if he is there already', 36, [...range(0, 39), 41, 42, 40, ...range(43, 59)]],
  [
    'just below what he sees, if he is past it',
    45,
    [...range(0, 39), ...range(41, 51), 40, ...range(52, 59)],
  ],
])('puts in a row that has moved up between two pages: %s', async (_, first, expected) => {
  const { see, loadNext, answer, has, request, rows, since } = await openList(2, 100);
  await see(30);
  await loadNext();
  await answer(3, page(3, 99, 1));
  await has(60);
  const again = await request(4);
  await see(first);
  await again.answer(page(2, 99, 1));
  await has(61);
  expect(rows()).toEqual([...expected, 60]);
  await loadNext();
  await request(5);
  expect(since(2)).toEqual([3, 2, 4]);
});

// Page 3 repeats 37, 38 and 39, so distinct keys leave 40 + 17 = 57 rows. `Math.min(row, 10)`
// gives rows from 10 on the same key. Page 4 comes next in each case, however many rows there are.
it.each([
  ['leaves out rows that are there already', { keyOf: (row: number) => row }, page(3, 103, -3), 57],
  ['leaves out nothing if keys repeat', { keyOf: (row: number) => Math.min(row, 10) }, page(3, 103, -3), 60],
  ['leaves out nothing without keys', {}, page(3, 103, -3), 60],
  ['loads nothing again without keys', {}, page(3, 99, 1), 60],
])('%s', async (_, keys, next, count) => {
  const { see, loadNext, answer, has, request, since } = await openList(2, 100);
  await see(30, keys);
  await loadNext();
  await answer(3, next);
  await has(count);
  await loadNext();
  await request(4);
  expect(since(3)).toEqual([4]);
});
