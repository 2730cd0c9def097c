import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors, text as sizes } from '../../core/theme/theme';
import { formatDate, readDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import { DateTouch } from './DateTouch';

type Props = {
  value?: string | null;
  placeholderText?: string;
  mode?: 'date' | 'datetime';
  /** YYYY, MM, DD, HH (0 to 23) and mm stand for the parts. */
  format?: string;
  minDate?: Date | string;
  maxDate?: Date | string;
  /** The toast for a time before `minDate` or after `maxDate`. */
  outsideText?: string;
  /** Checks a chosen time in place of `minDate` and `maxDate`. Returns why it can't be taken. */
  faultOf?: (text: string) => string | undefined;
  disabled?: boolean;
  /** For screen readers: what the date means. */
  accessibilityLabel?: string;
  /** Shown before the date. A tap on it opens the choice, too. */
  lead?: ReactNode;
  /** The same behind it. */
  tail?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onChangeText?: (text: string) => void;
};

/** A field for a date, or a date and a time. If a chosen one can't be taken, the field is emptied. */
export function DatePickerField({
  value,
  placeholderText = '请选择',
  disabled = false,
  onChangeText,
  ...props
}: Props) {
  // A later `format` is ignored: the form already holds texts that are written in the first one.
  const [{ mode = 'date', format = 'YYYY-MM-DD' }] = useState(props);
  const [own, setOwn] = useState('');
  // Emptied together with the form's own value.
  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    setOwn('');
  }
  const text = value === undefined ? own : value;
  const shown = text || placeholderText;
  const [earliest, latest] = [readDate(props.minDate), readDate(props.maxDate)];

  const pattern = format.replace('YYYY', 'yyyy').replace('DD', 'dd').replace('HH', 'hh');
  const write = (date: Date) => formatDate(date, pattern);

  // Phones and browsers may offer times out of bounds. Compared as texts, which have no seconds.
  function boundsFault(picked: string) {
    if (earliest && picked < write(earliest))
      return props.outsideText ?? `选择的时间不能小于${write(earliest)}`;
    if (latest && picked > write(latest)) return props.outsideText ?? `选择的时间不能大于${write(latest)}`;
  }

  function pick(date: Date) {
    const picked = write(date);
    const fault = (props.faultOf ?? boundsFault)(picked);
    if (fault) globalToast.show(fault);
    const taken = fault ? '' : picked;
    setOwn(taken);
    onChangeText?.(taken);
  }

  return (
    <View style={[styles.field, props.style]}>
      <DateTouch
        label={props.accessibilityLabel ?? shown}
        text={props.accessibilityLabel && shown}
        isNamed={!!props.lead}
        mode={mode}
        date={readDate(text)}
        earliest={earliest}
        latest={latest}
        disabled={disabled}
        onPick={pick}
      >
        <View style={styles.touch}>
          {props.lead}
          <Text style={[styles.text, !text && styles.placeholder, props.textStyle]}>{shown}</Text>
          {props.tail}
        </View>
      </DateTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  touch: { flexDirection: 'row', alignItems: 'center' },
  field: { backgroundColor: colors.surface },
  text: { fontSize: sizes.normal, lineHeight: 20, color: colors.text },
  placeholder: { color: '#999' },
});
