/*
 * Checks that both hooks follow the minute and the day, whether a timer strikes or the app merely
 * comes back to the front. The second case guards the rounding that `useSyncExternalStore` relies
 * on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useNow, useToday } from './useNow';

const HOUR = 3_600_000;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('changes at midnight, and when the broker comes back to the app', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59, 20) });
  // Both hooks share one clock, which listens to AppState once, so the first recorded call holds
  // its listener.
  const come = jest.spyOn(AppState, 'addEventListener');
  const shown = await renderHook(() => [useToday(), useNow()].map((time) => new Date(time)));
  expect(shown.result.current).toEqual([new Date(2026, 11, 31), new Date(2026, 11, 31, 23, 59)]);

  await act(async () => jest.advanceTimersByTime(40_000));
  expect(shown.result.current).toEqual([new Date(2027, 0, 1), new Date(2027, 0, 1)]);

  // The phone was asleep: no timer ran.
  jest.setSystemTime(Date.now() + 33 * HOUR);
  // 33 hours after midnight on 1 January is 9:00 on the 2nd.
  await act(async () => come.mock.calls[0][1]('active'));
  expect(shown.result.current).toEqual([new Date(2027, 0, 2), new Date(2027, 0, 2, 9)]);
});

it('tells the minute that it is, also when the clock moves on at each look', async () => {
  let time = new Date(2026, 11, 31, 9, 30, 20).getTime();
  // Each look is 1 ms later. A snapshot that isn't rounded would differ every time and make React
  // render without end.
  jest.spyOn(Date, 'now').mockImplementation(() => ++time);
  const shown = await renderHook(useNow);
  expect(new Date(shown.result.current)).toEqual(new Date(2026, 11, 31, 9, 30));
});
