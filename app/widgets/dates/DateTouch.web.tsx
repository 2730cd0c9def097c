import type { CSSProperties, MouseEvent } from 'react';
import { View } from 'react-native';

import { formatDate, readDate } from '../../core/time/dates';
import type { DateTouchProps } from './DateTouch';

const kinds = {
  date: { type: 'date', pattern: 'yyyy-MM-dd' },
  datetime: { type: 'datetime-local', pattern: 'yyyy-MM-ddThh:mm' },
};

/** Lays the browser's own date input, invisible, over its children. */
export function DateTouch({
  label,
  mode,
  date,
  earliest,
  latest,
  disabled,
  onPick,
  children,
}: DateTouchProps) {
  const { type, pattern } = kinds[mode];
  const write = (time?: Date) => (time ? formatDate(time, pattern) : undefined);

  return (
    <View>
      {children}
      <input
        aria-label={label}
        type={type}
        value={write(date) ?? ''}
        min={write(earliest)}
        max={write(latest)}
        disabled={disabled}
        onClick={open}
        onChange={(event) => {
          const picked = readDate(event.target.value);
          if (picked) onPick(picked);
        }}
        style={unseen}
      />
    </View>
  );
}

/** Opens the choice from anywhere, not only from the browser's small calendar icon. */
function open({ currentTarget }: MouseEvent<HTMLInputElement>) {
  try {
    currentTarget.showPicker();
  } catch {
    // Browsers open it only for a real click.
  }
}

const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};
