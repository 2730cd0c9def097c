/*
 * Drives `useWork` without a real screen: a mocked `isFocused` stands for the broker staying or
 * leaving, a listener collects the toasts, and promises settled by hand let taps fall while work
 * is under way.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { listen } from './events';
import { Refused } from './http/failures';
import { isStrayTouch } from './native/touch/doubleTaps';
import { useWork } from './useWork';

const toast = jest.fn();
listen('globalToastShow', ({ text }) => toast(text));
const isFocused = jest.fn(() => true);
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={{ isFocused } as never}>{children}</NavigationContext>
);

it('runs one thing at a time, and stops when the broker has left the screen', async () => {
  const { result } = await renderHook(useWork, { wrapper });
  const open = jest.fn();
  let answer = () => {};
  const tap = () =>
    result.current(async (here) => {
      await here(new Promise<void>((settle) => (answer = settle)));
      open();
    });

  const first = tap();
  // Returns at once, since the first tap still holds the empty `about`. If it ran, this would
  // hang, as `answer` is called only further down.
  await tap();
  await result.current(async () => open, 'another row');
  expect(open).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  await first;
  expect(open).toHaveBeenCalledTimes(2);
  open.mockClear();

  const second = tap();
  // The answer comes after he has left, so `here` throws and `open()` isn't reached.
  isFocused.mockReturnValue(false);
  await act(async () => answer());
  await second;
  // This work doesn't use `here`; the check before the returned function is called stops it.
  await result.current(async () => open);
  expect(open).not.toHaveBeenCalled();
  isFocused.mockReturnValue(true);
  await result.current(async () => open);
  expect(open).toHaveBeenCalledTimes(1);
  expect(toast).not.toHaveBeenCalled();

  await result.current(() => Promise.reject(new Refused('E0001', '系统繁忙')));
  expect(toast).toHaveBeenCalledWith('系统繁忙');
});

it('runs once for a double tap, even if it is done before the second half', async () => {
  const { result } = await renderHook(useWork, { wrapper });
  const work = jest.fn(async () => {});
  const tap = (time: number) => {
    isStrayTouch({ x: 0, y: 0, time, on: 'button' }, Object.is);
    // `useWork` calls `takeTap` before its first await, so the event has to be there only while
    // the call starts.
    Object.assign(globalThis, { event: { type: 'click' } });
    const done = result.current(work);
    Object.assign(globalThis, { event: undefined });
    return done;
  };
  // Each tap is awaited, so `running` is empty again by the next one and can't be what holds it
  // back.
  for (const time of [0, 150, 300, 1000]) await tap(time);
  expect(work).toHaveBeenCalledTimes(2);
  // Pressed with the keyboard: there is no touch that could belong to a double tap.
  await result.current(work);
  expect(work).toHaveBeenCalledTimes(3);
});
