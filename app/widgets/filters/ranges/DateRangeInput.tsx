/*
 * Draws two date pickers side by side and reports both ends together on every change. The parent
 * owns the range: nothing is stored here, so a picked date shows only once it comes back in
 * `value`. A fault appears in two ways, as a red line below a field while rendering and as a
 * thrown `Explained` when the parent calls `validate` through `ref`.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Explained } from '../../../core/http/failures';
import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import { useNow } from '../../../core/time/useNow';
import { DatePickerField } from '../../dates/DatePickerField';
import { type DateRange, dateRangeFault, type DateRangeRules, isWrongDateOrder } from './dateRangeRules';
import { HenText } from './HenText';
import { RANGE_HEIGHT, type Validated } from './RangeInput';

type Props = DateRangeRules & {
  value?: DateRange;
  onChange: (value: [start?: string, end?: string]) => void;
  placeholders?: readonly [start: string, end: string];
  /** Offers no day after today. */
  isPast?: boolean;
  mode?: 'date' | 'datetime';
  format?: string;
  ref?: Ref<Validated>;
};

/** Two dates that can also be cleared. `dateRangeFault` checks them. */
export function DateRangeInput({ value = [], onChange, required = true, ref, ...props }: Props) {
  const { placeholders = ['开始时间', '结束时间'], mode, format, anyOrder, missingText, isPast } = props;
  const [start, end] = value;
  const isWrongOrder = !anyOrder && isWrongDateOrder(value);

  // Without a dependency list the handle is made anew on each render, so `validate` checks the
  // range now shown and not an earlier one.
  useImperativeHandle(ref, () => ({
    validate() {
      const fault = dateRangeFault(value, { required, anyOrder, missingText });
      if (fault) throw new Explained(fault);
    },
  }));

  const now = useNow();
  const field = (
    date: string | undefined,
    other: string | undefined,
    name: string,
    set: (date: string) => void,
  ) => {
    // A wrong order reddens both fields, a missing date just the empty one: with a start of
    // 2026-03-05 and no end, the end's line turns red. Two empty fields stay plain, even if
    // `required`.
    const isWrong = isWrongOrder || (required && !date && !!other);
    return (
      <View style={[styles.field, isWrong && styles.wrong]}>
        <View style={styles.date}>
          <DatePickerField
            value={date ?? ''}
            placeholderText={name}
            mode={mode}
            format={format}
            maxDate={isPast ? new Date(now) : undefined}
            textStyle={styles.text}
            onChangeText={set}
          />
        </View>
        {!!date && (
          <Pressable role="button" accessibilityLabel={`清除${name}`} hitSlop={8} onPress={() => set('')}>
            <IconFont name="bohui" size={14} color={colors.text} />
          </Pressable>
        )}
      </View>
    );
  };

  // Each end is sent with the other unchanged. A missing start goes out as '' when the end is
  // picked first, and a cleared date is '' too, so the parent has to take '' as no date.
  return (
    <View style={styles.row}>
      {field(start, end, placeholders[0], (date) => onChange([date, end]))}
      <HenText>至</HenText>
      {field(end, start, placeholders[1], (date) => onChange([start ?? '', date]))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    height: RANGE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  date: { flex: 1 },
  // As high as the field, so that a tap anywhere in it counts.
  text: { flex: 1, lineHeight: 29 },
  wrong: { borderBottomColor: colors.danger },
});
