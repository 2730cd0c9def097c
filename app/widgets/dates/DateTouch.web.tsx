import type { CSSProperties } from 'react';
import { View } from 'react-native';

import { formatDate, readDate } from '../../core/time/dates';
import type { DateTouchProps } from './DateTouch';
import { DateTimeTouch } from './DateTimeTouch.web';
import { showPicker } from './showPicker.web';

const kinds = {
  date: { type: 'date', pattern: 'yyyy-MM-dd' },
  datetime: { type: 'datetime-local', pattern: 'yyyy-MM-ddThh:mm' },
};

/** Lays the browser's own date input, invisible, over its children. */
export function DateTouch({ children, ...props }: DateTouchProps) {
  const { label, mode, date, earliest, latest, disabled, onPick } = props;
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
        onClick={showPicker}
        onChange={(event) => {
          const picked = readDate(event.target.value);
          if (picked) onPick(picked);
        }}
        style={unseen}
      />
      {mode === 'datetime' && <DateTimeTouch {...props} />}
    </View>
  );
}

const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};
