/*
 * Drives both limiters with fake timers, which also move `Date.now()`, so waits can be checked to
 * the millisecond.
 */
import { debounce, throttling } from './timers';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('debounces a burst to its last call', () => {
  const run = jest.fn();
  const search = debounce(500, run);
  search('写');
  jest.advanceTimersByTime(499);
  search('写字');
  jest.advanceTimersByTime(499);
  expect(run).not.toHaveBeenCalled();

  // The second call came at 499 ms and began the wait anew, so the run is due at 999 ms, not at
  // 500.
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['写字']]);

  search('写字楼');
  search.cancel();
  jest.runAllTimers();
  expect(run).toHaveBeenCalledTimes(1);
});

it('throttles to the first call of each interval and drops the others for good', () => {
  const run = jest.fn();
  const search = throttling(300, run);
  search('a');
  jest.advanceTimersByTime(300);
  // Exactly 300 ms after 'a' is still within the interval, so 'b' is dropped; 'c' passes at 301.
  search('b');
  jest.advanceTimersByTime(1);
  search('c');
  jest.runAllTimers();
  expect(run.mock.calls).toEqual([['a'], ['c']]);
});
