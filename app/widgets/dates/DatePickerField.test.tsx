import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { DatePickerField } from './DatePickerField';

const evening = new Date(2024, 2, 5, 21, 5);

/** Plays a broker who chooses this time in every step that the phone asks for. */
function choose(time: Date) {
  const open = jest.spyOn(DateTimePickerAndroid, 'open');
  open.mockImplementation(({ onValueChange }) => onValueChange?.({} as never, time));
  return open;
}

const tap = () => userEvent.press(screen.getByRole('button'));

it.each([
  [{}, '2024-03-05'],
  [{ mode: 'datetime', format: 'YYYY-MM-DD HH:mm' }, '2024-03-05 21:05'],
  [{ mode: 'datetime' }, '2024-03-05'],
  [{ minDate: '2024-03-10' }, '2024-03-10'],
  [{ mode: 'datetime', format: 'YYYY-MM-DD HH:mm', maxDate: new Date(2024, 2, 5, 18) }, '2024-03-05 18:00'],
] as const)('with %o writes the chosen time as %s', async (props, text) => {
  choose(evening);
  const onChangeText = jest.fn();
  await render(<DatePickerField {...props} onChangeText={onChangeText} />);
  expect(screen.getByText('请选择')).toBeOnTheScreen();
  await tap();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(onChangeText.mock.calls).toEqual([[text]]);
});

it('starts at its own value and follows the form', async () => {
  const open = choose(evening);
  function Form() {
    const [day, setDay] = useState<string | undefined>('2023-12-31');
    // This form refuses whatever is chosen and starts anew.
    return <DatePickerField value={day} onChangeText={() => setDay(undefined)} />;
  }
  await render(<Form />);
  await tap();
  expect(open.mock.lastCall?.[0].value).toEqual(new Date(2023, 11, 31));
  expect(screen.getByText('请选择')).toBeOnTheScreen();
});
