/*
 * Checks that a date range whose second day waits for the first opens a picker from its label and
 * from the 至 alike.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import type { FormRow } from '../../FormRow';
import { FormRows } from '../../FormRows';

type Term = { from: string; to: string };
/**
 * Even an empty `ends` makes the second day wait for the first.
 */
const row: FormRow<Term> = { kind: 'dateRange', label: '期限', field: 'from', upTo: 'to', ends: () => ({}) };

function Form() {
  const [form, setForm] = useState<Term>({ from: '', to: '' });
  return <FormRows rows={[row]} form={form} onChange={(part) => setForm({ ...form, ...part })} />;
}

it('asks for its first day wherever it is tapped, until it has one', async () => {
  // This picker gives no answer, so the form is still empty at the second tap.
  const open = jest.spyOn(DateTimePickerAndroid, 'open').mockImplementation(() => {});
  await render(<Form />);
  for (const text of ['期限', '至']) await userEvent.press(screen.getByText(text));
  expect(open).toHaveBeenCalledTimes(2);

  // From here on the picker answers with 5 January 2027. The same day twice is a valid range, so
  // both dates stay.
  open.mockImplementation(({ onValueChange }) => onValueChange?.({} as never, new Date(2027, 0, 5)));
  await userEvent.press(screen.getByText('期限'));
  await userEvent.press(screen.getByText('结束日期'));
  expect(screen.getAllByText('2027-01-05')).toHaveLength(2);
});
