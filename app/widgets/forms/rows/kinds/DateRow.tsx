/*
 * Draws the rows for a single date and for a span of two days, whose values are strings in the
 * form. A picked date goes out through `change` and is shown once it comes back in `form`, since
 * the rows keep no state of their own. At the end stands an arrow, or a cross if the row has both
 * a value and `cleared`; the cross sets whatever fields `cleared` names.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DatePickerField } from '../../../dates/DatePickerField';
import { FormStyles } from '../../FormStyles';
import type { RowProps } from '../RowProps';
import { lookOfText } from './ChosenValue';
import { RowEnd } from './RowEnd';
import { nameOf, promptOf, RowLabel } from './RowFrame';

/**
 * Looked up by `row.kind` and spread into the picker, so a further kind of single date needs its
 * entry here.
 */
const kinds = {
  date: { mode: 'date', format: 'YYYY-MM-DD' },
  dateTime: { mode: 'datetime', format: 'YYYY-MM-DD HH:mm' },
} as const;

export function DateRow({ row, form, isLocked, change }: RowProps<'date' | 'dateTime'>) {
  const { kind, field, placeholder, minDate, maxDate, cleared } = row;
  const text: string = form[field] ?? '';

  return (
    <View style={FormStyles.formItem}>
      <View style={FormStyles.selectBox}>
        <DatePickerField
          {...kinds[kind]}
          accessibilityLabel={nameOf(row)}
          lead={<RowLabel row={row} />}
          value={text}
          placeholderText={promptOf(placeholder ?? '请选择', isLocked)}
          minDate={minDate}
          maxDate={maxDate}
          faultOf={row.faultOf}
          disabled={isLocked}
          style={FormStyles.dateContent}
          textStyle={[FormStyles.dateContentText, lookOfText(text, isLocked)]}
          onChangeText={(date) => change({ [field]: date })}
        />
        <RowEnd
          label={nameOf(row)}
          isLocked={isLocked}
          onClear={text && cleared ? () => change(cleared) : undefined}
        />
      </View>
      {row.end}
    </View>
  );
}

/** From one day to another. If the first is set after the second, the second is cleared. */
export function DateRangeRow({ row, form, isLocked, change }: RowProps<'dateRange'>) {
  const { field, upTo, placeholders = ['开始日期', '结束日期'], minDate, maxDate, ends, cleared } = row;
  const first: string = form[field] ?? '';
  // Compared with a new first day as a string, which works as long as year, month and day stand in
  // that order with leading zeros. If this is 2027-01-03 and the first day becomes 2027-01-05, it
  // is emptied in the same change; an equal day stays.
  const last: string = form[upTo] ?? '';
  // With `ends` the second picker appears only once there is a first day. Until then the 至 and the
  // space after it are the `tail` of the first picker, so that a tap there asks for the first day.
  const hasLast = !ends || !!first;
  const dayOf = (value: string, placeholder: string) => ({
    value,
    placeholderText: placeholder,
    accessibilityLabel: nameOf(row) + placeholder,
    maxDate,
    disabled: isLocked,
    textStyle: [FormStyles.dateContentText, styles.day, lookOfText(value, isLocked)],
  });
  // Under the arrow the row still answers to a tap.
  const underArrow = { paddingRight: isLocked ? 0 : ARROW };
  // The second day can't be before the first, but limits in `ends` are spread later and replace
  // that one and `maxDate`.
  const atEnd = dayOf(last, placeholders[1]);

  return (
    <View style={FormStyles.formItem}>
      <View style={FormStyles.selectBox}>
        <DatePickerField
          {...dayOf(first, placeholders[0])}
          minDate={minDate}
          lead={<RowLabel row={row} />}
          tail={
            !hasLast && (
              <>
                <Text style={[FormStyles.unit, styles.to]}>至</Text>
                <View style={[FormStyles.dateContent, underArrow]} />
              </>
            )
          }
          style={styles.first}
          onChangeText={(day) => change({ [field]: day, ...(last && last < day && { [upTo]: '' }) })}
        />
        {hasLast && (
          <>
            <Text style={FormStyles.unit}>至</Text>
            <DatePickerField
              {...atEnd}
              textStyle={[atEnd.textStyle, underArrow]}
              minDate={first || minDate}
              outsideText="结束时间不能小于开始时间"
              {...ends}
              style={[styles.last, { flexBasis: underArrow.paddingRight }]}
              onChangeText={(day) => change({ [upTo]: day })}
            />
          </>
        )}
        <RowEnd
          label={nameOf(row)}
          isLocked={isLocked}
          onClear={(first || last) && cleared ? () => change(cleared) : undefined}
        />
      </View>
      {row.end}
    </View>
  );
}

/**
 * The second picker reaches this far under the arrow. It is both its padding and its starting
 * width, so the text doesn't lose room to it. A locked row has no arrow and uses 0.
 */
const ARROW = 20;

const styles = StyleSheet.create({
  // Small enough for two dates on the narrowest phone.
  day: { paddingRight: 0, textAlign: 'center', fontSize: 13 },
  // Both dates get the same width beside the label and the arrow.
  first: { flexGrow: 1, flexShrink: 1, flexBasis: FormStyles.txtBox.minWidth },
  last: { flexGrow: 1, flexShrink: 1 },
  to: { marginHorizontal: 8 },
});
