import type { Context } from 'hono';

import { personAsking } from '../account/sign-in/sessions.ts';
import { Refusal } from '../answers.ts';
import { followClock } from '../calendar.ts';
import { answers, openOffice } from '../office.ts';
import { withHost } from '../pictures/address.ts';
import { type Desk, takeForced, write } from '../practice/desk.ts';
import { adviceFor, readForm } from './readForm.ts';
import { type Asked, readRequest } from './request.ts';

/** Thrown when a tester asked for a dropped connection. */
export class Dropped extends Error {}

type Envelope = { status: string; message: string; result: unknown };

const envelope = (status = 'C0000', message = '', result: unknown = null): Envelope => ({
  status,
  message,
  result,
});

/** Answers a request of the app, with what a tester has asked for in its place if he has. */
export async function reply(c: Context, desk: Desk) {
  const asked = await readRequest(c.req);
  // Left out of the log: the phone asks for its chats all the time, which would bury the app's own requests.
  const isChat = asked.path.startsWith('/chat/');
  const entry = isChat ? { status: null as string | number | null } : write(desk, asked);
  const forced = isChat ? undefined : takeForced(desk, asked.path);
  await forced?.released;
  if (forced?.delay) await new Promise((done) => setTimeout(done, forced.delay));

  if (forced?.http === 0) {
    entry.status = 0;
    throw new Dropped('The connection was dropped.');
  }
  const isMoved = followClock(asked.headers.cookie);
  // The invented brokers would have worked at night for a first visitor who lives in another time zone.
  if (isMoved && !desk.office.account.sessions.size) desk.office = openOffice();
  const isForced = forced && ['status', 'message', 'result', 'http'].some((field) => field in forced);
  const answer = isForced
    ? envelope(forced.status, forced.message, forced.result)
    : await workOut(desk, asked);
  if (answer instanceof Response) {
    entry.status = answer.status;
    return answer;
  }
  const http = forced?.isLost ? 504 : (forced?.http ?? 200);
  entry.status = http < 400 ? answer.status : http;
  const { origin } = new URL(c.req.url);
  // Somebody in another time zone may have asked meanwhile.
  followClock(asked.headers.cookie);
  return new Response(withHost(JSON.stringify(answer), origin), {
    status: http,
    headers: { 'content-type': 'application/json; charset=utf-8' },
  });
}

async function workOut({ office }: Desk, { method, path, query, form, headers }: Asked) {
  try {
    const person = personAsking(office, path, headers['x-id']);
    const key = `${method} ${path}`;
    if (!Object.hasOwn(answers, key)) {
      // The app can only tell the broker of a failed request.
      console.error(`Nothing in back-office/ answers ${key}`);
      return new Response('Nothing is known under this path.', { status: 404 });
    }
    const ask = { office, person, query, body: readForm(path, form), headers };
    const result = await answers[key](ask);
    return result instanceof Response ? result : envelope('C0000', '', result);
  } catch (error) {
    if (error instanceof Refusal) return envelope(error.status, error.message, error.result);
    // The request lacks something that the answer reads, a list for one. It is logged because it may also be
    // a fault of the answer.
    if (error instanceof TypeError) {
      const advice = adviceFor(path, form);
      console.error(advice ?? '', error);
      return envelope('E0001', advice ?? '提交的信息不完整，请检查后重试');
    }
    throw error;
  }
}
