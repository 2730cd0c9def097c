import { File } from 'expo-file-system';

import { download } from './download';

type Options = NonNullable<Parameters<typeof File.downloadFileAsync>[2]>;
const mockLine = jest.fn();
jest.mock('expo-file-system', () => ({
  File: {
    downloadFileAsync: (_url: string, _file: object, options: Options) =>
      new Promise((_, reject) => {
        mockLine(options);
        options.signal!.addEventListener('abort', () => reject(new Error('AbortError')));
      }),
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['half a minute has brought nothing', '网络超时，请稍后再试', () => jest.advanceTimersByTimeAsync(30_000)],
  ['the broker waits no longer', '已取消', async (stop: () => void) => stop()],
])('ends when %s', async (_, text, act) => {
  const broker = new AbortController();
  const percents: number[] = [];
  const file = download('https://office.test/tour.mp4', {} as File, {
    signal: broker.signal,
    report: (percent) => percents.push(percent),
  });
  const ended = expect(file).rejects.toThrow(text);

  const [{ onProgress }] = mockLine.mock.lastCall as [Options];
  for (const bytesWritten of [1, 50, 50.4, 99]) {
    await jest.advanceTimersByTimeAsync(29_000);
    onProgress!({ bytesWritten, totalBytes: 100 });
  }
  expect(percents).toEqual([1, 50, 99]);
  await act(() => broker.abort());
  await ended;
});
