import { act } from '@testing-library/react-native';
import axios from 'axios';

import { createApp } from '../../back-office/app';
import { http } from '../core/http/client';
import { settings } from '../core/settings';
import { pause } from '../core/time/timers';
import { md5Encryption } from '../core/tool/md5Encryption';
import { inProcess } from './inProcess';

type Asked = {
  method: string;
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, string>;
  body: unknown;
};

/** An answer takes so many turns at most from the office through the app to what the broker sees. */
const STEPS = 9;

const ends: (() => Promise<unknown>)[] = [];
// The app waits minutes for an answer that is still held, and the process of the tests with it.
afterAll(() => Promise.all(ends.map((end) => end())));

/** A practice back office for this test only, which gets all requests of the app. */
export function practiceOffice() {
  const app = createApp();
  http.defaults.adapter = inProcess(app);
  axios.defaults.adapter = inProcess(app);

  async function practice<T>(method: string, path: string, body?: object): Promise<T> {
    const url = settings.environments.production.officeHost + '/practice/' + path;
    const answer = await app.fetch(new Request(url, { method, body: body && JSON.stringify(body) }));
    return answer.json();
  }

  ends.push(() => practice('POST', 'release'));

  return {
    /** Signs a broker in without the app, and returns his session id. */
    async sessionOf(phone: string): Promise<string> {
      const url = settings.environments.production.officeHost + '/qorn-kiv-api/login/login';
      const body = JSON.stringify({ userName: phone, password: md5Encryption('Velmora1'), imeiCode: 'TEST' });
      const answer = await app.fetch(new Request(url, { method: 'POST', body }));
      return (await answer.json()).result;
    },
    /** Sets the next answers of a path: `{ path, status, http, isHeld, times }`. */
    force: (answer: object) => practice('POST', 'answers', answer),
    /** Lets the answers go that were forced with `isHeld`, and the app take them in. */
    release: () =>
      act(async () => {
        await practice('POST', 'release');
        for (let step = 0; step < STEPS; step++) await pause(0);
      }),
    /** Does what another person would do, such as a colleague or a customer. */
    act: (what: string, more: object = {}) => practice('POST', 'act', { what, ...more }),
    /** What testers can see: the sent text messages (`sms`) or the screen of a `computer`. */
    see: <T>(what: string) => practice<T>('GET', what),
    /** The app's requests to a path, oldest first. */
    async asked(path: string) {
      return (await practice<Asked[]>('GET', 'log')).filter((request) => request.path === path);
    },
    async lastQuery(path: string) {
      return (await this.asked(path)).at(-1)?.query;
    },
  };
}
