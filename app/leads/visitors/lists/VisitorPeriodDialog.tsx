/*
 * Lets the broker pick a first and a last day in a dialog and hands them over on confirmation.
 * Both fields start with the last week. A day that would turn the period around is refused with a
 * toast, and an incomplete period cannot be confirmed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { useToday } from '../../../core/time/useNow';
import { globalToast } from '../../../core/toast';
import { DatePickerField } from '../../../widgets/dates/DatePickerField';
import { DialogBox } from '../../../widgets/dialogs/DialogBox';
import { lastWeek, type VisitorPeriod } from './visitorPeriod';

type Props = { visible: boolean; onClose: () => void; onConfirm: (period: VisitorPeriod) => void };

/** Asks for the first and the last day. Keeps the chosen days even if the broker closes it. */
export function VisitorPeriodDialog({ visible, onClose, onConfirm }: Props) {
  // Undefined until a day is picked. It lives outside the dialog box, so hiding the box does not
  // reset it.
  const [chosen, setPeriod] = useState<VisitorPeriod>();
  const today = useToday();
  // The default follows today, but picking either day stores both, and from then on the period
  // stands still.
  const { minTime, maxTime } = chosen ?? lastWeek(today);

  // Days written as yyyy-MM-dd sort as text in the order of time. With an end of 2026-01-31, a
  // start of 2026-02-01 is refused while the end stays. The same day for both is accepted, and
  // without an end there is nothing to compare.
  function chooseStart(start: string) {
    const isLate = !!maxTime && start > maxTime;
    if (isLate) globalToast.show('开始时间不能大于结束时间');
    setPeriod({ minTime: isLate ? '' : start, maxTime });
  }
  // The mirror image of chooseStart: here the start stays and the end is refused.
  function chooseEnd(end: string) {
    const isEarly = !!minTime && end < minTime;
    if (isEarly) globalToast.show('结束时间不能小于开始时间');
    setPeriod({ minTime, maxTime: isEarly ? '' : end });
  }
  // With a day missing, the dialog stays open and onConfirm is not called. Otherwise the period is
  // handed over before the dialog closes.
  function confirm() {
    if (!minTime || !maxTime) return globalToast.show('请选择时间段');
    onConfirm({ minTime, maxTime });
    onClose();
  }

  return (
    <DialogBox
      visible={visible}
      title="选择时间段"
      buttons={[
        { text: '取消', style: styles.cancel, onPress: onClose },
        { text: '确认', onPress: confirm },
      ]}
      onBack={onClose}
      onBackdropPress={onClose}
    >
      <View style={styles.dates}>
        <DatePickerField
          value={minTime}
          placeholderText="请选择开始时间"
          accessibilityLabel="开始时间"
          style={styles.date}
          textStyle={styles.dateText}
          onChangeText={chooseStart}
        />
        <Text style={styles.to}>至</Text>
        <DatePickerField
          value={maxTime}
          placeholderText="请选择结束时间"
          accessibilityLabel="结束时间"
          style={styles.date}
          textStyle={styles.dateText}
          onChangeText={chooseEnd}
        />
      </View>
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', alignItems: 'center', gap: space.small, padding: space.medium },
  date: {
    flex: 1,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  // As high and wide as its box, which a tap anywhere opens.
  dateText: { flex: 1, textAlign: 'center', fontSize: 13, lineHeight: 38 },
  to: { fontSize: text.normal, color: colors.muted },
  cancel: { color: colors.muted },
});
