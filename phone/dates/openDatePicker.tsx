import { Pressable, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { colors, radius } from '../../app/core/theme/theme';
import { app } from '../app';
import { openSheet } from '../sheets/openSheet';
import type { DateRange } from './dateRange';
import { DateRangePicker } from './DateRangePicker';

export const openDatePicker = (preset: Partial<DateRange>) =>
  openSheet<DateRange>(({ answer, close }) => (
    <app.AppWindow visible onBack={close}>
      <Pressable aria-hidden tabIndex={-1} onPress={close} style={styles.backdrop} />
      <View style={styles.sheet}>
        <DateRangePicker preset={preset} onPick={answer} onClose={close} />
      </View>
    </app.AppWindow>
  ));

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    marginTop: -radius.large,
    paddingBottom: initialWindowMetrics?.insets.bottom ?? 0,
    overflow: 'hidden',
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
  },
});
