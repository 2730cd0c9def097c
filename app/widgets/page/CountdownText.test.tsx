/*
 * Checks the countdown with fake timers, where `pass` moves the clock and the timers together
 * inside `act`, so that React has drawn the new time before the next check.
 */
import { act, render, screen } from '@testing-library/react-native';

import { CountdownText } from './CountdownText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const clock = () => screen.getByRole('timer');

it('counts down by the clock, and ends once', async () => {
  const onEnd = jest.fn();
  await render(<CountdownText time={5400} onEnd={onEnd} />);
  expect(clock()).toHaveTextContent('01:30:00');
  await pass(1000);
  expect(clock()).toHaveTextContent('01:29:59');

  // The phone slept.
  jest.setSystemTime(Date.now() + 5397_500);
  // Now 1 + 5397.5 + 1 = 5399.5 of the 5400 seconds are gone. Counting ticks alone would still
  // show 01:29:58.
  await pass(1000);
  expect(clock()).toHaveTextContent('00:00:01');
  await pass(1000);
  expect(clock()).toHaveTextContent('00:00:00');
  expect(onEnd).not.toHaveBeenCalled();
  // Long enough for a second call of `onEnd` to show up.
  await pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('never ends when no time was left', async () => {
  const onEnd = jest.fn();
  await render(<CountdownText time={0} onEnd={onEnd} />);
  await pass(5000);
  expect(clock()).toHaveTextContent('00:00:00');
  expect(onEnd).not.toHaveBeenCalled();
});

it('turns red for the last four hours', async () => {
  // Exactly four hours still count as calm, because the colour changes only below 14400 seconds.
  await render(<CountdownText time={4 * 3600} isChangeColor />);
  expect(screen.getByText('04:00:00')).toHaveStyle({ color: '#333333' });
  await pass(1000);
  expect(screen.getByText('03:59:59')).toHaveStyle({ color: '#FA3326' });
});
