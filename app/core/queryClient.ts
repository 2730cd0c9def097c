import { QueryClient } from '@tanstack/react-query';

/** No automatic retries or refetches: a broker who sees a failure decides whether to try again. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', refetchOnWindowFocus: false, refetchOnReconnect: false },
    mutations: { retry: false, networkMode: 'always' },
  },
});
