/*
 * These tests render the field, tap its button and answer Android's dialogs through a mock, so
 * DateTouch and the field's own checks run for real. They watch what comes out: the text on
 * screen, the calls of onChangeText and the toasts heard through globalToastShow.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { listen } from '../../core/events';
import { DatePickerField } from './DatePickerField';

/**
 * Months count from 0, so this is 5 March, 21:05 local time.
 */
const evening = new Date(2024, 2, 5, 21, 5);

/** Plays a broker who chooses this time, in each dialog that Android opens for it. */
function choose(time: Date) {
  const open = jest.spyOn(DateTimePickerAndroid, 'open');
  // Answers while open is still running, so in datetime mode the second dialog opens inside the
  // first one's callback.
  open.mockImplementation(({ onValueChange }) => onValueChange?.({} as never, time));
  return open;
}

const tap = () => userEvent.press(screen.getByRole('button'));

// The fourth bound, 22:00, is later than 21:05, yet the time is taken: both are written as
// 2024-03-05 before they are compared. Without a format, datetime mode writes only the day as
// well.
it.each([
  [{}, '2024-03-05'],
  [{ mode: 'datetime', format: 'YYYY-MM-DD HH:mm' }, '2024-03-05 21:05'],
  [{ mode: 'datetime' }, '2024-03-05'],
  [{ minDate: new Date(2024, 2, 5, 22) }, '2024-03-05'],
  [
    { mode: 'datetime', format: 'YYYY-MM-DD HH:mm', maxDate: new Date(2024, 2, 5, 21, 5, 59) },
    '2024-03-05 21:05',
  ],
] as const)('with %o writes the chosen time as %s', async (props, text) => {
  choose(evening);
  const onChangeText = jest.fn();
  await render(<DatePickerField {...props} onChangeText={onChangeText} />);
  expect(screen.getByText('请选择')).toBeOnTheScreen();
  await tap();
  expect(screen.getByText(text)).toBeOnTheScreen();
  // One call in total, even where two dialogs were answered.
  expect(onChangeText.mock.calls).toEqual([[text]]);
});

// The chosen text is 2024-03-05, before the first bound and after the others. In the last row
// faultOf replaces the check of maxDate, so its own words are shown.
it.each([
  [{ minDate: '2024-03-10' }, '选择的时间不能小于2024-03-10'],
  [{ maxDate: '2024-03-04', outsideText: '不得超过一年' }, '不得超过一年'],
  [{ maxDate: '2024-03-04', faultOf: () => '选择的时间不能超过2天' }, '选择的时间不能超过2天'],
])('empties the field for a time out of bounds, and takes no other one: %o', async (props, text) => {
  choose(evening);
  const [onChangeText, told] = [jest.fn(), jest.fn()];
  const stop = listen('globalToastShow', told);
  await render(<DatePickerField value="2024-03-04" {...props} onChangeText={onChangeText} />);
  await tap();
  expect(onChangeText.mock.calls).toEqual([['']]);
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ text }));
  stop();
});

it('says that the day has not changed if he closes the second dialog, and nothing after the first', async () => {
  const open = jest.spyOn(DateTimePickerAndroid, 'open');
  const [onChangeText, told] = [jest.fn(), jest.fn()];
  const stop = listen('globalToastShow', told);
  await render(<DatePickerField mode="datetime" value="2024-03-04 09:00" onChangeText={onChangeText} />);
  const closeAt = (closed: string) =>
    open.mockImplementation(({ mode, onValueChange, onDismiss }) =>
      mode === closed ? onDismiss?.() : onValueChange?.({} as never, evening),
    );
  // This half must come first, as both share the same mocks and the toast of the second would
  // spoil its check.
  closeAt('date');
  await tap();
  expect(told).not.toHaveBeenCalled();
  closeAt('time');
  await tap();
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ text: '未确认时间，日期没有更改' }));
  expect(onChangeText).not.toHaveBeenCalled();
  stop();
});

it('starts at its own value and follows the form', async () => {
  const open = choose(evening);
  function Form() {
    const [day, setDay] = useState<string | undefined>('2023-12-31');
    // This form drops whatever is chosen.
    return <DatePickerField value={day} onChangeText={() => setDay(undefined)} />;
  }
  await render(<Form />);
  await tap();
  expect(open.mock.lastCall?.[0].value).toEqual(new Date(2023, 11, 31));
  // The pick has just stored 2024-03-05 in the field itself. The value's change to undefined
  // clears that too, so the placeholder returns.
  expect(screen.getByText('请选择')).toBeOnTheScreen();
});

it('begins with the nearest time that it allows', async () => {
  const latest = new Date(2024, 2, 5, 9, 30);
  const open = choose(evening);
  await render(<DatePickerField mode="datetime" value="2024-03-08 21:05" maxDate={latest} />);
  // 8 March lies after the bound, so the first dialog starts at 9:30 on the 5th. Its answer, 21:05
  // that day, is too late again and is moved back likewise.
  await tap();
  // The day, and then the time on it.
  expect(open.mock.calls.slice(-2).map(([{ value }]) => value)).toEqual([latest, latest]);
});
