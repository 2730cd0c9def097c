/*
 * Lays an invisible press area over the input and, once it is tapped, shows a dialog with one
 * input for the day and one for the time. Both parts are kept as texts in one state, which also
 * decides whether the dialog is visible. Nothing reaches onPick before the choice is confirmed;
 * closing drops it.
 */
import { type ComponentProps, type CSSProperties, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colors, radius, text } from '../../core/theme/theme';
import { formatDate, readDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import { DateDialog } from './DateDialog';
import type { DateTouchProps } from './DateTouch';
import { showPicker } from './showPicker.web';
import { withinBounds } from './withinBounds';

/**
 * Date inputs take their value, min and max only in this form.
 */
const DAY = 'yyyy-MM-dd';

/**
 * Covers an input for day and time, which is then left to the keyboard: with a mouse
 * some browsers set only its day. A tap here opens an input for each.
 */
export function DateTimeTouch({
  label,
  date,
  earliest,
  latest,
  disabled,
  onPick,
}: Omit<DateTouchProps, 'children'>) {
  const [chosen, setChosen] = useState<{ day: string; time: string }>();
  const close = () => setChosen(undefined);

  function open() {
    // With a latest time of 09:30 and no date yet, opening at 21:05 that day starts at 09:30.
    const start = withinBounds(date ?? new Date(), { earliest, latest });
    setChosen({ day: formatDate(start, DAY), time: formatDate(start, 'hh:mm') });
  }

  function confirm() {
    // An input that is emptied or half filled gives an empty text. The dialog then stays open.
    if (!chosen?.day || !chosen.time) return globalToast.show('请选择日期和时间');
    close();
    // Two filled parts, such as 2024-03-05 and 21:05, always read as a date. The time may still
    // lie out of bounds, which DatePickerField checks.
    onPick(readDate(`${chosen.day} ${chosen.time}`)!);
  }

  // The empty text keeps the inputs controlled while nothing is chosen.
  const inputOf = (part: 'day' | 'time', name: string, others: ComponentProps<'input'>) => (
    <label style={row}>
      {name}
      <input
        value={chosen?.[part] ?? ''}
        onClick={showPicker}
        onChange={({ target }) => setChosen({ ...chosen!, [part]: target.value })}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return;
          // On the icon it would open the calendar.
          event.preventDefault();
          confirm();
        }}
        style={field}
        {...others}
      />
    </label>
  );

  // Hidden from screen readers and the tab order, so that these reach the input beneath.
  return (
    <>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={disabled}
        onPress={open}
        style={StyleSheet.absoluteFill}
      />
      <DateDialog visible={!!chosen} title={label} onClose={close} onConfirm={confirm}>
        <div style={fields}>
          {inputOf('day', '日期', {
            type: 'date',
            min: earliest && formatDate(earliest, DAY),
            max: latest && formatDate(latest, DAY),
          })}
          {inputOf('time', '时间', { type: 'time' })}
        </div>
      </DateDialog>
    </>
  );
}

const fields: CSSProperties = { display: 'grid', justifyContent: 'center', gap: 10, padding: '0 20px' };
const row: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  color: colors.text,
  fontSize: text.medium,
};
/**
 * Inputs don't take on the page's font unless told to inherit it.
 */
const field: CSSProperties = {
  flex: 1,
  height: 40,
  padding: '0 10px',
  border: 0,
  borderRadius: radius.small,
  background: colors.field,
  color: colors.text,
  fontFamily: 'inherit',
  fontSize: text.medium,
};
