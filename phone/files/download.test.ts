/*
 * Runs `download` against a mocked `DownloadTask` whose requests never succeed and fail only when
 * a test says so. Each request lands in `mockAsked` with its first byte and its options, `bring`
 * reports progress to the newest one, and fake timers drive the silence limit and the pause before
 * a retry. `start` has to come before `bring`, since it makes the first request. The expected
 * times and retries are those of the Android branch.
 */
import type { DownloadPauseState, DownloadTaskOptions, File } from 'expo-file-system';

import { download } from './download';

/** Each time the phone asks for the file: from which byte on, and what it is told. */
type Asked = DownloadTaskOptions & { from: number; fail: (error: Error) => void };
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The array is read when a request is made, not when the factory runs, so
 * it exists by then.
 */
const mockAsked: Asked[] = [];
jest.mock('expo-file-system', () => {
  const ask = (from: number, options: DownloadTaskOptions) => () =>
    // As on an Android, it doesn't settle when it is cancelled.
    new Promise((_, fail) => mockAsked.push({ ...options, from, fail }));
  return {
    DownloadTask: class {
      static fromSavable = ({ resumeData }: DownloadPauseState, options: DownloadTaskOptions) => ({
        resumeAsync: ask(Number(resumeData), options),
      });
      downloadAsync: () => Promise<unknown>;
      constructor(_url: string, _file: object, options: DownloadTaskOptions) {
        this.downloadAsync = ask(0, options);
      }
    },
  };
});

const SECOND = 1000;
const percents: number[] = [];
let broker: AbortController;

function start() {
  broker = new AbortController();
  return download('https://office.test/tour.mp4', { uri: 'file:///tour.mp4', size: 50 } as File, {
    signal: broker.signal,
    report: (percent) => percents.push(percent),
  });
}
const bring = (bytesWritten: number) => mockAsked.at(-1)!.onProgress!({ bytesWritten, totalBytes: 100 });

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mock and `report` keep hold of these same arrays.
  percents.length = mockAsked.length = 0;
});
afterEach(() => jest.useRealTimers());

it.each([
  ['nothing has come for long', '网络超时，请稍后再试', () => jest.advanceTimersByTimeAsync(90 * SECOND)],
  ['the broker waits no longer', '已取消', async () => broker.abort()],
])('ends when %s', async (_, text, act) => {
  // The expectation is attached before time moves, so the rejection already has a handler when it
  // comes.
  const ended = expect(start()).rejects.toThrow(text);
  // Four silences of 80 seconds stay under the limit of 90, since each progress starts the count
  // again. With a total of 100, bytes equal percents: 50.4 is floored to 50, which was already
  // reported, so it is missing below.
  for (const bytesWritten of [1, 50, 50.4, 99]) {
    await jest.advanceTimersByTimeAsync(80 * SECOND);
    bring(bytesWritten);
  }
  expect(percents).toEqual([1, 50, 99]);
  await act();
  await ended;
});

it('goes on where the line has broken, but says at once that there is no network', async () => {
  const file = start();
  const offline = new Error('Unable to resolve host');
  bring(51);
  for (let tries = 0; tries < 3; tries++) {
    mockAsked.at(-1)!.fail(offline);
    // Five seconds outlast the pause of two before a retry, so the next request is there for the
    // next round.
    await jest.advanceTimersByTimeAsync(5 * SECOND);
  }
  // Progress said 51, but the file holds 50 bytes. The retries start from what is in the file.
  expect(mockAsked.map(({ from }) => from)).toEqual([0, 50, 50, 50]);
  broker.abort();
  await expect(file).rejects.toThrow();

  // A new download has received nothing yet, so the same error now counts as no network and comes
  // through unchanged.
  const next = expect(start()).rejects.toBe(offline);
  mockAsked.at(-1)!.fail(offline);
  await next;
});

it('says at once that the phone is full', async () => {
  const ended = expect(start()).rejects.toThrow('手机存储空间不足');
  bring(51);
  mockAsked.at(-1)!.fail(new Error('write failed: ENOSPC (No space left on device)'));
  await ended;
});

it('takes a dead connection for no answer, and nothing of an earlier file', async () => {
  const file = start();
  mockAsked[0].fail(new Error('Unable to download a file: timeout'));
  await jest.advanceTimersByTimeAsync(5 * SECOND);
  // Nothing has come for this download, so it starts from 0 although the file already holds 50
  // bytes.
  expect(mockAsked.map(({ from }) => from)).toEqual([0, 0]);
  broker.abort();
  await expect(file).rejects.toThrow();
});
