import { QueryClient } from '@tanstack/react-query';

/** Nothing is asked again by itself: a broker who sees a failure decides. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', refetchOnWindowFocus: false, refetchOnReconnect: false },
    mutations: { retry: false, networkMode: 'always' },
  },
});
