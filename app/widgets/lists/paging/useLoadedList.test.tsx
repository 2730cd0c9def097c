import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { answerByHand } from '../../../testing/answerByHand';
import { useLoadedList } from './useLoadedList';

/** A list of which the first pages have come. */
async function openList(pageCount: number, total: number) {
  const { request, asked } = answerByHand();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  const path = '/security/business/complaint/pageComplaintList';
  const { result } = await renderHook(() => useLoadedList<number>({ path }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const list = {
    asked,
    request,
    answer: async (count: number, page: object) => (await request(count)).answer(page),
    reload: () => act(async () => void result.current.query.refetch()),
    loadNext: () => act(async () => void result.current.loadNext()),
    see: (first: number) =>
      act(async () => result.current.see({ first, last: first + 5, keyOf: (row: number) => row })),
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

const page = (number: number, recordCount: number) => ({
  items: Array.from(
    { length: Math.max(Math.min(20, recordCount - 20 * (number - 1)), 0) },
    (_, row) => 20 * (number - 1) + row,
  ),
  recordCount,
});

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

it.each([
  ['the same', 50, [3, 4]],
  ['the top', 0, [1]],
  ['older rows below', 90, [5]],
])(
  'loads again what he sees by now if a page shows that others have changed the list: %s',
  async (_, first, due) => {
    const { see, reload, request, answer, since, asked } = await openList(5, 200);
    await see(42);
    await reload();
    await answer(7, page(3, 200));
    await asked[5].answer(page(2, 200));
    await see(50);
    const next = await request(8);
    await see(first);
    await next.answer(page(4, 199));
    await request(8 + due.length);
    expect(since(5)).toEqual([2, 3, 4, ...due]);
  },
);
