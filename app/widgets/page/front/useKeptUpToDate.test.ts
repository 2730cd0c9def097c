/*
 * Runs the hook on a fake clock to count its reloads, first while the page stays open and then on
 * a return to the app. A second test compares when phones with different random numbers ask again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { Interrupted } from '../../../core/http/failures';
import { useKeptUpToDate } from './useKeptUpToDate';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/**
 * Local time, early enough that two hours later is still the same day.
 */
const NINE = new Date(2026, 11, 30, 9).getTime();

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The last two numbers are the loads during two hours of looking, 120 being one a minute, and
// those on return.
it.each([
  ['nothing under his eyes that is from today', NINE, null, 0, 1],
  ['what was loaded on another day, each minute', NINE - 24 * HOUR, null, 120, 1],
  ['what has failed, each minute', NINE, new Error(), 120, 1],
  ['nothing after a face check that he has left', NINE, new Interrupted(), 0, 0],
  ['nothing that has never come', 0, new Error(), 0, 0],
])('loads %s', async (_, loadedAt, error, whileHeLooks, whenHeReturns) => {
  jest.useFakeTimers({ now: NINE });
  const hear = jest.spyOn(AppState, 'addEventListener');
  const load = jest.fn();
  await renderHook(() => useKeptUpToDate(loadedAt, error, load));
  // Forgets the load that opening the page may have caused.
  load.mockClear();
  await act(async () => jest.advanceTimersByTime(2 * HOUR));
  expect(load).toHaveBeenCalledTimes(whileHeLooks);
  load.mockClear();
  // Calls the hook's own listener as if the app had come to the foreground, now two hours after
  // `NINE`.
  await act(async () => hear.mock.calls[0][1]('active'));
  expect(load).toHaveBeenCalledTimes(whenHeReturns);
});

it('has each phone ask a failing office at a moment of its own', async () => {
  const moments = [];
  for (const chance of [0, 0.3, 0.6, 0.99]) {
    jest.useFakeTimers({ now: NINE });
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    const asked: number[] = [];
    const phone = await renderHook(() => useKeptUpToDate(NINE, new Error(), () => asked.push(Date.now())));
    await act(async () => jest.advanceTimersByTime(2 * MINUTE));
    await phone.unmount();
    // The first was for the broker who came to the page.
    expect(asked.map((time) => time - NINE)).toEqual([0, expect.any(Number), asked[1] - NINE + MINUTE]);
    // The remainder makes a first repeat after exactly one minute count as moment 0.
    moments.push((asked[1] - NINE) % MINUTE);
  }
  // Each is the chance times 50,000 ms: 0.3 gives 15,000.
  expect(moments).toEqual([0, 15_000, 30_000, 49_500]);
});
