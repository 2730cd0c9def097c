/*
 * Lets the broker pick a named period or a range of days, and passes either on through onChoose.
 * The choice itself is held by the parent; only whether the calendar is open is kept here. The
 * calendar answers in two ways: on iOS it is a sheet in this component that reports through an app
 * event, elsewhere a native window that settles a promise.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS } from '../../core/native/platform';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { formatDate } from '../../core/time/dates';
import { useToday } from '../../core/time/useNow';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';
import { type DateRange, type PeriodChoice, type PeriodName, periods } from './periods';
import { QuantifyDateModal } from './QuantifyDateModal';

/**
 * The names of the periods serve as both key and label, and their order in `periods` is the order
 * of the tabs.
 */
const tabs = (Object.keys(periods) as PeriodName[]).map((name) => ({ id: name, name }));

type Props = { choice: PeriodChoice; onChoose: (choice: PeriodChoice) => void };

/** The periods to choose from, and a calendar for other days. */
export function PeriodBar({ choice, onChoose }: Props) {
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // Set only for days from the calendar. It then colours the button, while no tab is marked.
  const range = typeof choice === 'string' ? undefined : choice;
  // The calendar gets its days as text with the milliseconds in digits.
  const day = String(useToday());
  const today = { beginDate: day, endDate: day };

  function openCalendar() {
    // The sheet can be set to open twice without harm, but a second native window must not open,
    // so only that way asks takeTap.
    if (isIOS) setIsCalendarOpen(true);
    // Fails if the broker closes the calendar without a choice.
    else if (takeTap()) nativeBridge.openDatePicker(range ?? today).then(onChoose, () => {});
  }
  // Closes the sheet whatever the answer is. One without beginDate carries no days, so the period
  // stays as it was.
  useAppEvent('didPickDate', (answer) => {
    setIsCalendarOpen(false);
    if ('beginDate' in answer) onChoose(answer);
  });

  return (
    <View style={styles.bar}>
      <ChoiceTabs
        tabs={tabs}
        chosen={typeof choice === 'string' ? choice : undefined}
        onChoose={({ id }) => onChoose(id)}
      />
      <Pressable role="button" hitSlop={10} onPress={openCalendar} style={styles.custom}>
        <Text style={[styles.name, range && styles.chosenName]}>{range ? shortText(range) : '自定义'}</Text>
        <IconFont name="xiala-down" size={9} color={range ? colors.active : colors.muted} />
      </Pressable>
      {isIOS && (
        <QuantifyDateModal
          visible={isCalendarOpen}
          selectDate={range ?? today}
          onClose={() => setIsCalendarOpen(false)}
        />
      )}
    </View>
  );
}

/**
 * The times may be digits in a string, hence Number. 30 December 2025 to 2 January 2026 becomes
 * '12/30-01/02', without the years.
 */
const shortText = ({ beginDate, endDate }: DateRange) =>
  [beginDate, endDate].map((time) => formatDate(Number(time), 'MM/dd')).join('-');

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.medium,
  },
  name: { fontSize: text.normal, color: colors.muted },
  chosenName: { color: colors.active },
  custom: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
});
