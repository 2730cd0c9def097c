import { type ComponentProps, type CSSProperties, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colors, radius, text } from '../../core/theme/theme';
import { formatDate, readDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import { DateDialog } from './DateDialog';
import type { DateTouchProps } from './DateTouch';
import { showPicker } from './showPicker.web';
import { withinBounds } from './withinBounds';

const DAY = 'yyyy-MM-dd';

/**
 * Covers an input for day and time, which is then left to the keyboard: with a mouse
 * some browsers set only its day. A tap here opens an input for each.
 */
export function DateTimeTouch({
  date,
  earliest,
  latest,
  disabled,
  onPick,
}: Omit<DateTouchProps, 'children'>) {
  const [chosen, setChosen] = useState<{ day: string; time: string }>();
  const close = () => setChosen(undefined);

  function open() {
    const start = withinBounds(date ?? new Date(), { earliest, latest });
    setChosen({ day: formatDate(start, DAY), time: formatDate(start, 'hh:mm') });
  }

  function confirm() {
    if (!chosen?.day || !chosen.time) return globalToast.show('请选择日期和时间');
    close();
    onPick(readDate(`${chosen.day} ${chosen.time}`)!);
  }

  const inputOf = (part: 'day' | 'time', others: ComponentProps<'input'>) => (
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
  );

  return (
    <>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={disabled}
        onPress={open}
        style={StyleSheet.absoluteFill}
      />
      <DateDialog visible={!!chosen} onClose={close} onConfirm={confirm}>
        <div style={fields}>
          {inputOf('day', {
            type: 'date',
            'aria-label': '日期',
            min: earliest && formatDate(earliest, DAY),
            max: latest && formatDate(latest, DAY),
          })}
          {inputOf('time', { type: 'time', 'aria-label': '时间' })}
        </div>
      </DateDialog>
    </>
  );
}

const fields: CSSProperties = { display: 'flex', justifyContent: 'center', gap: 10, padding: '10px 20px' };
const field: CSSProperties = {
  height: 40,
  padding: '0 10px',
  border: 0,
  borderRadius: radius.small,
  background: colors.field,
  color: colors.text,
  fontFamily: 'inherit',
  fontSize: text.medium,
};
