import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ScreenBoundary } from '../../widgets/page/failures/ScreenBoundary';
import { RootBoundary } from './RootBoundary';
import { outliveErrors } from './uncaught';

const mockRestart = jest.fn(async () => {});
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: () => mockRestart() }));

// The time at which the trace of a restart was written.
let mockTrace: number | undefined;
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    get exists() {
      return mockTrace !== undefined;
    }
    get lastModified() {
      return mockTrace;
    }
    create = () => void (mockTrace = Date.now());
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
  Object.assign(globalThis, {
    __DEV__: false,
    ErrorUtils: {
      getGlobalHandler: () => reported,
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

  for (const error of ['in a timer', 'again']) {
    crash(new Error(error));
    expect(reported).toHaveBeenLastCalledWith(expect.anything(), false);
    await later(20_000);
    expect(mockRestart).toHaveBeenCalledTimes(1);
  }
});

it.each([
  ['at first leaves it to expo-updates', 0, false, false, 0],
  ['later starts anew', 10_001, false, true, 1],
  ['says so if that has just been tried', 0, true, true, 0],
])('if the app itself can not be drawn, %s', async (_name, wait, hasRestarted, saysSo, restarts) => {
  if (hasRestarted) mockTrace = Date.now();
  await later(wait);
  await screen.rerender(draw(true));
  await later(100);
  expect(screen.queryAllByText('重新加载')).toHaveLength(saysSo ? 1 : 0);
  expect(mockRestart).toHaveBeenCalledTimes(restarts);
});
