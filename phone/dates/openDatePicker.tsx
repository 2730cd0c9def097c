import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radius } from '../../app/core/theme/theme';
import { app } from '../app';
import { openSheet } from '../sheets/openSheet';
import type { DateRange, PresetRange } from './dateRange';
import { DateRangePicker } from './DateRangePicker';

export const openDatePicker = (preset: PresetRange) =>
  openSheet<DateRange>(({ answer, close }) => (
    <app.AppWindow visible onBack={close}>
      <Pressable aria-hidden tabIndex={-1} onPress={close} style={styles.backdrop} />
      <Sheet>
        <DateRangePicker preset={preset} onPick={answer} onClose={close} />
      </Sheet>
    </app.AppWindow>
  ));

const Sheet = ({ children }: { children: ReactNode }) => (
  <View style={[styles.sheet, { paddingBottom: useSafeAreaInsets().bottom }]}>{children}</View>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    marginTop: -radius.large,
    overflow: 'hidden',
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
  },
});
