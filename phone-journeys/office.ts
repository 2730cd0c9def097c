import qs from 'qs';

import type { Path, Replies, Sending } from '../app/domain/replies/replies.ts';
import { createApp } from '../back-office/app.ts';
import { API } from '../back-office/http/request.ts';

type Asked = { path: string; query: any; body: any; headers: Record<string, string> };

/** A practice back office in this process. Handsets ask it without a network. */
export function openOffice() {
  const app = createApp();
  const fetch = async (request: Request) => app.fetch(request);
  const send = (path: string, more?: RequestInit) => fetch(new Request(`http://office${path}`, more));

  const office = {
    fetch,

    /** Makes others do something, or sets what the office answers next. */
    async practice(path: string, body: object = {}) {
      return (await send(`/practice/${path}`, { method: 'POST', body: JSON.stringify(body) })).json();
    },

    /** What testers can read, such as the text messages that were sent. */
    async reads(path: string) {
      return (await send(`/practice/${path}`)).json();
    },

    /** The last request to a path that ends like this. */
    async lastAsked(path: string): Promise<Asked | undefined> {
      return (await office.reads('log')).findLast((one: Asked) => one.path.endsWith(path));
    },

    /** Asks as the broker who was here last, without his app. */
    async asks<P extends Path, Names extends PropertyKey>(
      path: P,
      ...[fields]: Sending<P, Names>
    ): Promise<Replies[P]> {
      const log: Asked[] = await office.reads('log');
      const session = log.findLast(({ headers }) => headers['x-id'])!.headers['x-id'];
      const query = qs.stringify(fields, { allowDots: true, arrayFormat: 'indices' });
      const answer = await send(`${API}${path}?${query}`, { headers: { 'x-id': session } });
      const { status, message, result } = await answer.json();
      if (status !== 'C0000') throw new Error(`${path} refuses: ${status} ${message}`);
      return result;
    },
  };
  return office;
}

export type PracticeOffice = ReturnType<typeof openOffice>;
