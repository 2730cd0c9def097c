/*
 * Runs usage points against an adapter that never answers, with fake timers, to see that they go
 * out one by one and that giving up on one frees the place for the next.
 */
import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';

import { http, httpSetup } from './http/client';
import { beginUsage, sendBuryingPointAndSave } from './usage';

const SECOND = 1000;
const sent: InternalAxiosRequestConfig[] = [];
let underWay = 0;

/** A line on which nothing is ever answered. */
const hangs: AxiosAdapter = (config) =>
  new Promise((_, reject) => {
    sent.push(config);
    underWay++;
    (config.signal as AbortSignal).addEventListener('abort', () => {
      underWay--;
      reject(new Error('aborted'));
    });
  });

it('keeps one place on a line that hangs, and sends neither details of unknown points nor those of another broker', async () => {
  jest.useFakeTimers();
  http.defaults.adapter = hangs;
  httpSetup.initInterceptors();
  httpSetup.setup({ managerSid: 'one' });
  beginUsage('ROOM', 'ROOM_QUERY', 'ENTER_ROOM_DETAIL');
  for (const tab of ['出租', '出售']) sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'SWITCH_TABS', { tab });
  await jest.advanceTimersByTimeAsync(29 * SECOND);
  expect(sent).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(2 * SECOND);
  expect(sent).toHaveLength(2);
  expect(underWay).toBe(1);

  // The third point is still queued. When its turn comes, `quietly` compares the `managerSid` it
  // noted at the start with the current one and throws before sending.
  httpSetup.setup({ managerSid: 'next' });
  await jest.advanceTimersByTimeAsync(300 * SECOND);
  // A point without an answer has no id, so its details aren't posted.
  expect(sent.map(({ url }) => url?.split('/').at(-1))).toEqual(Array(2).fill('insertDataBuryingPoint'));
  expect(underWay).toBe(0);
  jest.useRealTimers();
});
