/*
 * Runs `ScriptUpdate` against a mocked `expo-updates` and counts downloads and restarts. The
 * timers are fake, so its time limits cost no waiting.
 */
import { act, render } from '@testing-library/react-native';
import * as Updates from 'expo-updates';

import { tapNotification } from '../core/session/tappedNotification';
import { ScriptUpdate } from './ScriptUpdate';

// Jest moves this call above the imports, so `ScriptUpdate` gets the mock too. `isEmbeddedLaunch`
// is left out, because the table's cases set it.
jest.mock('expo-updates', () => ({
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
}));

const NEWER = { isAvailable: true, isNew: true, isRollBackToEmbedded: false };
/**
 * Nothing is available here, so only `isRollBackToEmbedded` can cause a restart, and only while
 * the app doesn't already run its embedded scripts.
 */
const BACK = { isAvailable: false, isNew: false, isRollBackToEmbedded: true };
const NONE = { isAvailable: false, isNew: false, isRollBackToEmbedded: false };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['restarts with newer scripts', NEWER, true, 1],
  ['restarts with those that came with the app, if the server takes an update back', BACK, false, 1],
  ['goes on if it has those already', BACK, true, 0],
  ['goes on if there is nothing new', NONE, false, 0],
])('%s', async (_name, answer, isEmbeddedLaunch, restarts) => {
  jest.clearAllMocks();
  Object.assign(Updates, { isEmbeddedLaunch });
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(answer as never);
  jest.mocked(Updates.fetchUpdateAsync).mockResolvedValue(answer as never);
  await render(<ScriptUpdate />);
  // 100 ms are far below the five seconds for the check, so the update counts as early.
  await act(() => jest.advanceTimersByTimeAsync(100));
  // One number serves both: without an update it returns before the download.
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(restarts);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(restarts);
});

it('waits for the next start if the broker taps a notification meanwhile', async () => {
  jest.clearAllMocks();
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(NEWER as never);
  jest.mocked(Updates.fetchUpdateAsync).mockImplementation(async () => {
    // The tap comes during the call that starts the download, before `ScriptUpdate` first asks
    // about taps. The download still happens, but the restart doesn't.
    tapNotification(undefined);
    return NEWER as never;
  });
  await render(<ScriptUpdate />);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(Updates.fetchUpdateAsync).toHaveBeenCalled();
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
});
