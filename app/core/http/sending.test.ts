/*
 * Tests when a request is given up, sent again or left running, with a connection that acts only
 * on command and a clock that the tests move. `line` stands in for the network and hands its
 * controls to `sent`, `lose` and `answer`; `failureOf` starts a save, lets something happen to it
 * and tells how it ended. Time passes only through the timer calls, so a step that needs pending
 * promises to settle advances the clock by 0 first.
 */
import type { AxiosAdapter, AxiosProgressEvent, InternalAxiosRequestConfig } from 'axios';
import { AppState, type AppStateStatus } from 'react-native';

import { http, httpSetup } from './client';
import { CutOff, Interrupted, Refused, RequestFailed, Unanswered } from './failures';
import { post } from './request';
import { turnsOf } from './turns';

const SECOND = 1000;
/**
 * These belong to the latest connection: each new request overwrites them.
 */
let sent: InternalAxiosRequestConfig;
let lose: (error: Error) => void;
let answer: (data: object) => void;

/** A connection that sends, answers and breaks only when the test says so. */
const line: AxiosAdapter = (config) => {
  sent = config;
  return new Promise((resolve, reject) => {
    lose = reject;
    // The body is JSON text, as from a real connection, so that late answers, which axios hasn't
    // parsed, are covered too.
    answer = (data) =>
      resolve({ data: JSON.stringify(data), status: 200, statusText: '', headers: {}, config });
    // The client has removed the caller's signal by now. This one comes from the sending code,
    // which aborts it to break the connection.
    (config.signal as AbortSignal).addEventListener('abort', () => reject(new Error('aborted')));
  });
};
const upload = (loaded: number) => sent.onUploadProgress!({ loaded } as AxiosProgressEvent);

const PATH = '/security/advice/saveAdvice';
const advice = { adviceType: '功能建议', adviceContent: '很好', images: [] };

beforeEach(() => {
  jest.useFakeTimers();
  http.defaults.adapter = line;
  // Also replaces the shared signal, which a test that ends the session leaves aborted.
  httpSetup.initInterceptors();
});
afterEach(() => jest.useRealTimers());

/**
 * Returns the error of a save after `act`, or a text if the save hasn't settled. `act` can abort
 * the screen's signal with a reason.
 */
async function failureOf(act: (cancel: (reason?: Error) => void) => Promise<void> | void) {
  const screen = new AbortController();
  const failure = post(PATH, advice, screen.signal).catch((error) => error);
  // Lets the interceptors run, so that the request has reached `line` before `act` touches it.
  await jest.advanceTimersByTimeAsync(0);
  await act((reason) => screen.abort(reason));
  await jest.advanceTimersByTimeAsync(0);
  // The order counts: of two settled promises the race takes the first, so the text wins only
  // while the save is pending.
  return Promise.race<unknown>([failure, 'still under way']);
}

it('lets an upload take as long as it needs, but ends it after half a minute without progress', async () => {
  const slow = async () => {
    for (let loaded = 1; loaded < 9; loaded++) {
      // Eight steps of 29 seconds make 232 in all, but each ends with progress, which starts the
      // 30 seconds anew.
      await jest.advanceTimersByTimeAsync(29 * SECOND);
      upload(loaded);
    }
  };
  expect(await failureOf(slow)).toBe('still under way');
  expect(await failureOf(() => slow().then(() => jest.advanceTimersByTimeAsync(30 * SECOND)))).toEqual(
    new Unanswered('网络超时'),
  );
});

function turnApp(state: AppStateStatus) {
  // The state is set before the listeners are called, so one that reads it directly sees the same
  // as its argument.
  AppState.currentState = state;
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear(state));
}

it('gives a request its whole time again when the broker returns from another app', async () => {
  const isAway = async () => {
    turnApp('background');
    // The phone sleeps. What was due meanwhile rings before the app knows that it is back.
    await jest.advanceTimersByTimeAsync(30 * SECOND);
    turnApp('active');
    // The 30 seconds away don't count. With 29 after the return the request still waits, and one
    // more second ends it.
    await jest.advanceTimersByTimeAsync(29 * SECOND);
  };
  expect(await failureOf(isAway)).toBe('still under way');
  expect(await failureOf(() => isAway().then(() => jest.advanceTimersByTimeAsync(SECOND)))).toEqual(
    expect.objectContaining({ message: '网络超时' }),
  );
});

it('sends again what has broken off behind other apps, unless the office may have stored it', async () => {
  const answers: unknown[] = [];
  const send = (method: 'get' | 'post', data?: unknown) =>
    void http.request({ method, url: PATH, data }).then(
      () => answers.push('answered'),
      (error) => answers.push(error.message),
    );
  const breakOff = async () => {
    lose(new Error('Network Error'));
    await jest.advanceTimersByTimeAsync(0);
  };

  // A get and an upload of form data are both sent again. The plain save further down is not.
  for (const data of [undefined, new FormData()]) {
    send(data ? 'post' : 'get', data);
    await jest.advanceTimersByTimeAsync(0);
    turnApp('background');
    await breakOff();
    const first = sent;
    await jest.advanceTimersByTimeAsync(60 * SECOND);
    // The same config object means that `line` hasn't been called again, even after a minute in
    // the background.
    expect(sent).toBe(first);
    turnApp('active');
    await jest.advanceTimersByTimeAsync(SECOND);
    // He leaves again at once.
    turnApp('background');
    turnApp('active');
    await jest.advanceTimersByTimeAsync(SECOND);
    // He has been back for two seconds in all, but for only one since he last returned. Three
    // seconds after that return the request has gone out again.
    expect(sent).toBe(first);
    await jest.advanceTimersByTimeAsync(2 * SECOND);
    expect(sent).not.toBe(first);
    expect(answers).toEqual([]);
    answer({ status: 'C0000' });
    await jest.advanceTimersByTimeAsync(0);
    // Takes the entries out, so that the next round starts with an empty list.
    expect(answers.splice(0)).toEqual(['answered']);
  }

  send('post', advice);
  await jest.advanceTimersByTimeAsync(0);
  turnApp('background');
  await breakOff();
  turnApp('active');
  // This one breaks off while the app is in front, so it fails like the save, although a get could
  // be repeated.
  send('get');
  await jest.advanceTimersByTimeAsync(0);
  await breakOff();
  expect(answers).toEqual(['连接服务器失败', '连接服务器失败']);
});

it('sends a few files at a time, and counts no time while the others wait', async () => {
  // Without a session, E0004 would be an ordinary refusal and would not stop the other files.
  httpSetup.setup({ managerSid: 'session' });
  const underWay: number[] = [];
  let count = 0;
  let status = 'C0000';
  // On a thin line each file takes 20 seconds.
  http.defaults.adapter = (config) => {
    underWay.push(++count);
    const answered = line(config).finally(() => count--);
    // Keeps this file's own control, because the next file overwrites `answer`. The `status`, in
    // contrast, is read only when the timer rings.
    const arrive = answer;
    setTimeout(() => arrive({ status, message: null }), 20 * SECOND);
    return answered;
  };
  const turns = turnsOf(3);
  const ends: string[] = [];
  const send = (name: string, signal?: AbortSignal) =>
    void http.post('/upload', new FormData(), { turns, signal }).then(
      () => ends.push(name),
      (error) => ends.push(`${name}: ${error.constructor.name}`),
    );

  const dropped = new AbortController();
  for (const name of 'abcd') send(name);
  send('dropped', dropped.signal);
  for (const name of 'efghijklm') send(name);
  await jest.advanceTimersByTimeAsync(SECOND);
  dropped.abort();
  // At 61 seconds three rounds are through: abc at 20, def at 40, ghi at 60. The last three waited
  // 40 seconds for their turn, longer than the silence limit, and still didn't time out.
  await jest.advanceTimersByTimeAsync(60 * SECOND);
  expect(ends).toEqual(['dropped: Interrupted', ...'abcdefghi']);

  status = 'E0004';
  await jest.advanceTimersByTimeAsync(60 * SECOND);
  // The first ten ends are the dropped file and a to i. The rest are sorted because their order
  // doesn't matter.
  expect(ends.slice(10).sort()).toEqual([...'jklm'].map((name) => `${name}: Interrupted`));
  expect(Math.max(...underWay)).toBe(3);
  // Thirteen files reached the connection. The dropped one gave up while waiting and never did.
  expect(underWay).toHaveLength('abcdefghijklm'.length);
});

it.each([
  ['the connection breaks before anything went out', () => lose(new Error('Network Error')), RequestFailed],
  [
    'the connection breaks afterwards',
    () => {
      upload(9);
      // Bytes have gone out by now, so the office may have the save, and the failure has to say
      // so.
      lose(new Error('Network Error'));
    },
    Unanswered,
  ],
  ['its screen closes', (cancel) => cancel(), Interrupted],
  ['a face check cuts it off', (cancel) => cancel(new Interrupted()), CutOff],
] as [string, Parameters<typeof failureOf>[0], unknown][])('knows when %s', async (_, act, kind) => {
  expect(((await failureOf(act)) as object).constructor).toBe(kind);
});

it('lets a save go on when the broker stops waiting, and hears its late answer', async () => {
  // This reason ends only the broker's waiting. The connection stays open and the promise pending.
  expect(await failureOf((cancel) => cancel(new Unanswered('已停止等待')))).toBe('still under way');
  const silent = () => jest.advanceTimersByTimeAsync(30 * SECOND).then(() => {});
  const { late } = (await failureOf(silent)) as Unanswered;
  answer({ status: 'C0000', message: null, result: true });
  // The late answer has gone through the same reading as a timely one: it is the bare result, not
  // the envelope.
  await expect(late).resolves.toBe(true);

  const refused = (await failureOf(silent)) as Unanswered;
  answer({ status: 'E0001', message: '已取消', result: null });
  await expect(refused.late).rejects.toEqual(new Refused('E0001', '已取消'));
});

it('tells the next broker nothing of a save that falls silent', async () => {
  const silent = async () => {
    // The save was sent under the earlier session id, so its silence ends as `CutOff`, without a
    // message for the new broker.
    httpSetup.setup({ managerSid: 'next' });
    await jest.advanceTimersByTimeAsync(30 * SECOND);
  };
  expect(((await failureOf(silent)) as object).constructor).toBe(CutOff);
});

it('sends no further request after the broker has stopped waiting', async () => {
  // The same reason that lets a running save go on stops one that hasn't started.
  const signal = AbortSignal.abort(new Unanswered('已停止等待'));
  await expect(post(PATH, advice, signal)).rejects.toEqual(new Unanswered('已停止等待'));
});
