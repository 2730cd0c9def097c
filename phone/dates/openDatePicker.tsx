/*
 * Shows the date picker in a sheet at the bottom of the screen and returns what `openSheet` makes
 * of the broker's answer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radius } from '../../app/core/theme/theme';
import { app } from '../app';
import { openSheet } from '../sheets/openSheet';
import type { DateRange, PresetRange } from './dateRange';
import { DateRangePicker } from './DateRangePicker';

/**
 * Confirming gives the range to `answer`. The back action, a tap beside the sheet and the cancel
 * link all lead to `close`, which gives no range.
 */
export const openDatePicker = (preset: PresetRange) =>
  openSheet<DateRange>(({ answer, close }) => (
    <app.AppWindow visible onBack={close}>
      <app.Backdrop onPress={close} />
      <Sheet>
        <DateRangePicker preset={preset} onPick={answer} onClose={close} />
      </Sheet>
    </app.AppWindow>
  ));

/**
 * A component of its own, because the hook for the safe area must run while one renders. The
 * padding keeps the calendar clear of the bottom edge.
 */
const Sheet = ({ children }: { children: ReactNode }) => (
  <View style={[styles.sheet, { paddingBottom: useSafeAreaInsets().bottom }]}>{children}</View>
);

const styles = StyleSheet.create({
  sheet: {
    marginTop: 'auto',
    overflow: 'hidden',
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
  },
});
