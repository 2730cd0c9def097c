/*
 * Drives an app in tests by handing requests straight to its `fetch`, with no server between.
 * Signing in yields a session, which a new phone then carries in the X-ID header of each request.
 * Requests to /practice/ go without these headers.
 */
import qs from 'qs';

import { digestOf } from '../account/sign-in/passwords.ts';
import type { createApp } from '../app.ts';
import { API } from '../http/request.ts';

type App = ReturnType<typeof createApp>;
type Envelope = { status: string; message: string; result: any };

const HOST = 'http://office.test';

/** Sends requests as a phone does. Without `session` nobody is signed in. */
export function phone(app: App, session = '') {
  const ask = async (path: string, init: RequestInit = {}): Promise<Envelope> => {
    const headers = { 'X-SOURCE': 'KIV_APP', 'X-ID': session, imeiCode: 'DEVICE-1' };
    const response = await app.fetch(new Request(HOST + API + path, { ...init, headers }));
    // A failed HTTP status becomes an envelope, too, so callers read `status` and `message` the
    // same way in both cases.
    return response.ok
      ? response.json()
      : { status: String(response.status), message: await response.text(), result: null };
  };
  return {
    get: (path: string, query = {}) =>
      ask(`${path}?${qs.stringify(query, { allowDots: true, arrayFormat: 'indices' })}`),
    // A form goes through as it is, since JSON.stringify would reduce it to {}.
    post: (path: string, body: object | null = {}) =>
      ask(path, { method: 'POST', body: body instanceof FormData ? body : JSON.stringify(body) }),
  };
}

export const signIn = (app: App, userName: string, password = 'Velmora1') =>
  phone(app).post('/login/login', { userName, password: digestOf(password), imeiCode: 'DEVICE-1' });

export const askAs = async (app: App, userName: string) => phone(app, (await signIn(app, userName)).result);

/** Sends a request to /practice/, as testers do. */
export async function practice(app: App, method: string, path: string, body?: object) {
  const response = await app.fetch(
    new Request(`${HOST}/practice/${path}`, { method, body: body && JSON.stringify(body) }),
  );
  return response.json();
}
