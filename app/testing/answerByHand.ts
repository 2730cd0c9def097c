import { act, waitFor } from '@testing-library/react-native';
import qs from 'qs';

import { http, httpSetup } from '../core/http/client';
import { inProcess } from './inProcess';

export type Asked = {
  path: string;
  query: Record<string, unknown>;
  answer: (result: unknown, status?: string, code?: number) => Promise<void>;
  drop: () => Promise<void>;
};

/** A back office whose answers are given by the test, in any order. */
export function answerByHand() {
  const asked: Asked[] = [];
  http.defaults.baseURL = 'http://office';
  httpSetup.initInterceptors();
  http.defaults.adapter = inProcess({
    fetch: ({ url }) =>
      new Promise((resolve, reject) => {
        const { pathname, search } = new URL(url);
        asked.push({
          path: pathname,
          query: qs.parse(search.slice(1), { allowDots: true }),
          answer: (result, status = 'C0000', code = 200) =>
            act(async () =>
              resolve(new Response(JSON.stringify({ status, message: '', result }), { status: code })),
            ),
          drop: () => act(async () => reject(new Error('dropped'))),
        });
      }),
  });

  return {
    asked,
    /** Waits until `count` requests have come, and returns the last one. */
    async request(count: number) {
      await waitFor(() => expect(asked).toHaveLength(count));
      // Lets the screen draw its loading state.
      await act(async () => {});
      return asked[count - 1];
    },
  };
}
