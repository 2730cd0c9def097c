import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { answerByHand } from '../../../testing/answerByHand';
import { useLoadedList } from './useLoadedList';

it('starts at the top when a list has become so short that it ends above what the broker saw', async () => {
  const { request, asked } = answerByHand();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  const path = '/security/business/complaint/pageComplaintList';
  const { result } = await renderHook(() => useLoadedList<number>({ path }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const rows = () => result.current.query.data?.rows.length;
  const page = (number: number, recordCount: number) => ({
    items: Array.from(
      { length: Math.max(Math.min(20, recordCount - 20 * (number - 1)), 0) },
      (_, row) => row,
    ),
    recordCount,
  });

  for (const number of [1, 2, 3, 4, 5]) {
    if (number > 1) await act(async () => void result.current.loadNext());
    await (await request(number)).answer(page(number, 100));
    await waitFor(() => expect(rows()).toBe(20 * number));
  }
  await act(async () => result.current.see({ first: 90, last: 95 }));

  await act(async () => void result.current.query.refetch());
  await (await request(6)).answer(page(5, 30));
  await (await request(7)).answer(page(1, 30));
  await waitFor(() => expect(rows()).toBe(20));
  // The screen still names the old place until it has drawn the shorter list.
  await act(async () => result.current.see({ first: 90, last: 95 }));
  await act(async () => void result.current.loadNext());
  await (await request(8)).answer(page(2, 30));
  await waitFor(() => expect(rows()).toBe(30));
  expect(asked.slice(5).map(({ query }) => query.currentPage)).toEqual(['5', '1', '2']);
});
