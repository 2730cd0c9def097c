/*
 * Runs the hook on fake timers with a promise that the test settles by hand, so that the moment of
 * the answer is under control.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSlowPress } from './useSlowPress';

it('shows a wait only when it is long, and drops presses meanwhile', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const ask = jest.fn(() => new Promise<void>((settle) => (answer = settle)));
  const { result } = await renderHook(() => useSlowPress(ask));

  await act(async () => {
    void result.current.press();
    jest.advanceTimersByTime(200);
    void result.current.press();
  });
  expect(result.current.isSlow).toBe(false);
  // 400 ms after the first press, past the 300 ms limit. The second press at 200 ms didn't start
  // the wait again.
  await act(async () => jest.advanceTimersByTime(200));
  expect(result.current.isSlow).toBe(true);
  await act(async () => answer());
  expect(result.current.isSlow).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
});
