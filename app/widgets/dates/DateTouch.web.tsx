import { type CSSProperties, type KeyboardEvent, useState } from 'react';
import { View } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { formatDate, readDate } from '../../core/time/dates';
import type { DateTouchProps } from './DateTouch';
import { DateTimeTouch } from './DateTimeTouch.web';
import { showPicker } from './showPicker.web';

const kinds = {
  date: { type: 'date', pattern: 'yyyy-MM-dd' },
  datetime: { type: 'datetime-local', pattern: 'yyyy-MM-ddThh:mm' },
};

/** Without an end Chromium takes years of six digits: the month and the day that he types next would go there, too. */
const LAST = new Date(9999, 11, 31, 23, 59);

/**
 * Lays the browser's own date input over its children. It shows only while he types in it: each key makes another date of
 * it, such as the year 2 on the way to 2026, so the last one counts. What he chooses from its calendar counts at once.
 */
export function DateTouch({ children, ...props }: DateTouchProps) {
  const { label, isNamed, mode, date, earliest, latest = LAST, disabled, onPick } = props;
  const { type, pattern } = kinds[mode];
  const write = (time?: Date) => (time ? formatDate(time, pattern) : undefined);
  const chosen = { value: write(date) ?? '', min: write(earliest), max: write(latest) };
  /** Keeps its bounds: when the clock moves them, browsers empty a date that is half typed. */
  const [typed, setTyped] = useState<typeof chosen>();

  function take(value = chosen.value) {
    setTyped(undefined);
    const picked = readDate(value);
    if (picked && value !== chosen.value) onPick(picked);
  }
  function notePress({ key, altKey, currentTarget }: KeyboardEvent<HTMLInputElement>) {
    // The others open the calendar.
    if (altKey || /^(Enter| |F4)$/.test(key)) take(typed?.value);
    else if (/^(.|Arrow.+|Backspace|Delete)$/.test(key))
      setTyped({ ...chosen, ...typed, value: currentTarget.value });
  }

  return (
    <View>
      {children}
      <style href="typed-date" precedence="default">
        {'.typed-date::-webkit-calendar-picker-indicator { display: none; }'}
      </style>
      <input
        className="typed-date"
        aria-label={label}
        type={type}
        {...(typed ?? chosen)}
        disabled={disabled}
        onClick={(event) => {
          take(typed?.value);
          showPicker(event);
        }}
        onKeyDown={notePress}
        onChange={({ target: { value } }) => (typed ? setTyped({ ...typed, value }) : take(value))}
        onBlur={() => take(typed?.value)}
        style={!typed ? unseen : isNamed ? besideName : seen}
      />
      {mode === 'datetime' && <DateTimeTouch {...props} latest={latest} />}
    </View>
  );
}

const over = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
const unseen: CSSProperties = { ...over, opacity: 0, cursor: 'pointer' };
const seen: CSSProperties = {
  ...over,
  padding: 0,
  border: 0,
  background: colors.surface,
  color: colors.text,
  fontFamily: 'inherit',
  fontSize: text.normal,
};

/** At the end of the row, where the chosen one stands. */
const besideName: CSSProperties = {
  ...seen,
  left: 'auto',
  width: 'auto',
  maxWidth: '100%',
  // Beside the cross that empties the row.
  padding: '0 24px 0 0',
};
