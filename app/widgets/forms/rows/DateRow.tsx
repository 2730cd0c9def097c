/*
 * Edits a date, with or without a time, in a picker whose text goes straight into the row's field.
 * Clearing takes another path: it applies the row's `cleared` as the change.
 */
import { DatePickerField } from '../../dates/DatePickerField';
import { FormStyles } from '../FormStyles';
import { lookOf } from './ChosenValue';
import { RowEnd } from './RowEnd';
import { RowFrame } from './RowFrame';
import type { RowProps } from './RowProps';

/**
 * Spread into the picker by the row's `kind`, so that mode and format are switched together.
 */
const kinds = {
  date: { mode: 'date', format: 'YYYY-MM-DD' },
  dateTime: { mode: 'datetime', format: 'YYYY-MM-DD HH:mm' },
} as const;

/**
 * `RowEnd` gets a clear handler only if there is a text and the row has `cleared`.
 */
export function DateRow({ row, form, isLocked, change }: RowProps<'date' | 'dateTime'>) {
  const { kind, field, label, placeholder, minDate, maxDate, cleared } = row;
  const text: string = form[field] ?? '';

  return (
    <RowFrame row={row}>
      <DatePickerField
        {...kinds[kind]}
        value={text}
        placeholderText={placeholder}
        minDate={minDate}
        maxDate={maxDate}
        disabled={isLocked}
        style={FormStyles.dateContent}
        textStyle={[FormStyles.dateContentText, lookOf(text, isLocked)]}
        onChangeText={(date) => change({ [field]: date })}
      />
      <RowEnd
        label={label}
        isLocked={isLocked}
        onClear={text && cleared ? () => change(cleared) : undefined}
      />
    </RowFrame>
  );
}
