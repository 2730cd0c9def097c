import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { isIOS } from '../../core/native/platform';
import { globalToast } from '../../core/toast';
import { hideKeyboard } from '../../core/typing/hideKeyboard';
import { createWheels } from './createWheels';
import { DateDialog } from './DateDialog';
import { withinBounds } from './withinBounds';

export type DateTouchProps = {
  label: string;
  /** What the date is now, if the label doesn't say it. */
  text?: string;
  /** Whether its children begin with a name, which stays in sight while he types. */
  isNamed?: boolean;
  mode: 'date' | 'datetime';
  /** The time that is chosen at first; by default now. */
  date?: Date;
  earliest?: Date;
  latest?: Date;
  disabled: boolean;
  onPick: (date: Date) => void;
  children: ReactNode;
};

/** Opens the phone's own choice of date and time when its children are tapped. */
export function DateTouch({
  label,
  text,
  mode,
  date,
  earliest,
  latest,
  disabled,
  onPick,
  children,
}: DateTouchProps) {
  const [wheels, setWheels] = useState<ReturnType<typeof createWheels>>();
  const bounds = { minimumDate: earliest, maximumDate: latest };
  const allowed = (time: Date) => withinBounds(time, { earliest, latest });

  // On Android day and time are two dialogs.
  const askAndroid = (step: 'date' | 'time', value: Date, onAnswer: (answer: Date) => void) =>
    DateTimePickerAndroid.open({
      mode: step,
      value: allowed(value),
      is24Hour: true,
      ...(step === 'date' && bounds),
      onValueChange: (_, answer) => onAnswer(answer),
      // He may believe that the day alone has changed.
      onDismiss: () => step === 'time' && globalToast.show('未确认时间，日期没有更改'),
    });

  function open() {
    hideKeyboard();
    const start = date ?? new Date();
    if (isIOS) setWheels(createWheels(allowed(start)));
    else
      askAndroid('date', start, (day) => (mode === 'date' ? onPick(day) : askAndroid('time', day, onPick)));
  }

  const close = () => setWheels(undefined);
  const confirm = () =>
    wheels?.whenResting((chosen) => {
      close();
      // While he chose, the clock may have moved the bounds, and the wheels with them.
      onPick(allowed(chosen));
    });

  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={label}
        accessibilityValue={{ text }}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={open}
      >
        {children}
      </Pressable>
      {isIOS && (
        <DateDialog visible={!!wheels} onClose={close} onConfirm={confirm}>
          {wheels && <Wheels key={wheels.start.getTime()} wheels={wheels} mode={mode} {...bounds} />}
        </DateDialog>
      )}
    </>
  );
}

type WheelsProps = {
  wheels: ReturnType<typeof createWheels>;
  mode: DateTouchProps['mode'];
  minimumDate?: Date;
  maximumDate?: Date;
};

/** Drawn anew after another screen has covered them. They go on from where they were. */
function Wheels({ wheels, ...kind }: WheelsProps) {
  // Another value would stop the wheels that still turn.
  const [value] = useState(wheels.shown);
  useEffect(() => wheels.leave, [wheels]);
  return (
    <DateTimePicker
      display="spinner"
      style={styles.wheels}
      locale="zh-CN"
      themeVariant="light"
      value={value}
      {...kind}
      onTouchStart={({ nativeEvent }) => wheels.touch(nativeEvent.pageX)}
      onValueChange={(_, date) => wheels.report(date)}
    />
  );
}

// They have a width of their own.
const styles = StyleSheet.create({ wheels: { alignSelf: 'center' } });
