/*
 * Opens the date picker through the native bridge, as the app does, and follows its promise
 * through an answer, a cancel and a sign-out. `DialogHost` has to be rendered first, as the picker
 * appears in it.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { Cancelled } from '../../app/core/http/failures';
import { nativeBridge } from '../../app/core/native/nativeBridge';
import { DialogHost } from '../../app/widgets/dialogs/DialogHost';

/**
 * Month 1 is February, and 2024 is a leap year, so the 29th exists.
 */
const day = (date: number) => new Date(2024, 1, date).getTime();

it('answers the two tapped days in order, fails when it is closed, and closes when the broker signs out', async () => {
  await render(<DialogHost />);
  const preset = { beginDate: day(1), endDate: day(3) };
  // The array keeps `act` from waiting for the promise itself, which settles only after the taps
  // below.
  const picked = await act(async () => [nativeBridge.openDatePicker(preset)]);
  // The preset is a full range, so this tap starts a new one. The next tap is on an earlier day,
  // yet the answer is in order.
  await userEvent.press(screen.getByLabelText('2月29日'));
  await userEvent.press(screen.getByLabelText('2月20日'));
  await userEvent.press(screen.getByText('确定'));
  await expect(picked[0]).resolves.toEqual({ beginDate: day(20), endDate: day(29) });

  const closed = await act(async () => [nativeBridge.openDatePicker(preset)]);
  // Set up before the press, so that the rejection already has a handler when it comes.
  const failure = expect(closed[0]).rejects.toThrow(Cancelled);
  await userEvent.press(screen.getByText('取消'));
  await failure;
  expect(screen.queryByText('选择日期')).toBeNull();

  await act(async () => void nativeBridge.openDatePicker(preset));
  expect(screen.getByText('选择日期')).toBeOnTheScreen();
  await act(() => nativeBridge.logout());
  expect(screen.queryByText('选择日期')).toBeNull();
});
