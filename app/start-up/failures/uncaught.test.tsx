import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ScreenBoundary } from '../../widgets/page/failures/ScreenBoundary';
import { RootBoundary } from './RootBoundary';
import { outliveErrors } from './uncaught';

const mockRestart = jest.fn(async () => {});
const mockScripts = { restartCount: 0 };
jest.mock('expo-updates', () => ({
  isEnabled: true,
  // A getter, because this factory runs while the imports load, before mockScripts has its value.
  get latestContext() {
    return mockScripts;
  },
  reloadAsync: () => mockRestart(),
}));

// The time at which the trace of a restart was written.
let mockTrace: number | undefined;
let mockIsFull = false;
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    get exists() {
      return mockTrace !== undefined;
    }
    get lastModified() {
      return mockTrace;
    }
    /**
     * On a full phone the file is still absent after this, so startAnew finds no trace and does
     * not restart.
     */
    create = () => void (mockTrace = mockIsFull ? undefined : Date.now());
  },
}));

const reported = jest.fn();
let crash: (error: Error) => void;

function Unreadable(): never {
  throw new Error('drawn badly');
}
// The outer one stands for what hears of errors that nothing in the app has caught.
const draw = (isBroken = false) => (
  <ScreenBoundary part="row">
    <RootBoundary>{isBroken ? <Unreadable /> : <Text>首页</Text>}</RootBoundary>
  </ScreenBoundary>
);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  jest.clearAllMocks();
  mockTrace = undefined;
  mockIsFull = false;
  mockScripts.restartCount = 0;
  // With __DEV__ true, outliveErrors would return without installing a handler, and crash would
  // stay unset.
  Object.assign(globalThis, {
    __DEV__: false,
    ErrorUtils: {
      getGlobalHandler: () => reported,
      // Each crash arrives as fatal, so a false that reaches the reporter shows that the handler
      // has lowered it.
      setGlobalHandler: (hear: (error: Error, isFatal: boolean) => void) =>
        (crash = (error) => hear(error, true)),
    },
  });
  outliveErrors();
  await render(draw());
});

afterEach(() => {
  Object.assign(globalThis, { __DEV__: true });
  jest.useRealTimers();
});

const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('leaves the first errors to expo-updates, and then starts the app anew once', async () => {
  crash(new Error('faulty update'));
  expect(reported).toHaveBeenLastCalledWith(expect.anything(), true);
  await later(10_001);
  expect(mockRestart).not.toHaveBeenCalled();

  // The first error comes after 10,001 ms, writes the trace and restarts. The second follows
  // 20,000 ms later, well within the 600,000 ms of one restart, so it is reported but starts
  // nothing.
  for (const error of ['in a timer', 'again']) {
    crash(new Error(error));
    expect(reported).toHaveBeenLastCalledWith(expect.anything(), false);
    await later(20_000);
    expect(mockRestart).toHaveBeenCalledTimes(1);
  }
});

it('does not start anew for ever on a phone too full to remember it', async () => {
  mockIsFull = true;
  await later(10_001);
  crash(new Error('in a timer'));
  await later(100);
  expect(mockRestart).not.toHaveBeenCalled();
});

// The columns after the name are the ms since the start, restartCount, whether a trace exists,
// whether the retry shows, and the restarts. In the last row a count of 1 ends the turn of
// expo-updates, and the fresh trace forbids another restart, so only the page is left.
it.each([
  ['at first leaves it to expo-updates', 0, 0, false, false, 0],
  ['leaves it to expo-updates if the broker has opened it again', 0, 0, true, false, 0],
  ['later starts anew', 10_001, 0, false, true, 1],
  ['starts anew at once if an update has just restarted it', 0, 1, false, true, 1],
  ['says so if that has just been tried', 0, 1, true, true, 0],
])('if the app itself can not be drawn, %s', async (_name, wait, count, hasRestarted, saysSo, restarts) => {
  mockScripts.restartCount = count;
  if (hasRestarted) mockTrace = Date.now();
  await later(wait);
  await screen.rerender(draw(true));
  await later(100);
  expect(screen.queryAllByText('重新加载')).toHaveLength(saysSo ? 1 : 0);
  expect(mockRestart).toHaveBeenCalledTimes(restarts);
});
