/*
 * Draws two sorting chips and two period chips for the list of notes. The bar keeps no choice of
 * its own: a press works out the next value from the props and hands it to the parent, which has
 * to pass it back before a chip changes its look. Each press is also reported as usage.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { heldState } from '../../core/native/heldState';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { arrayAddAnDel } from '../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../core/usage';
import { nextSorting, type Period, type Sorting } from './noteChoices';

const sorts = { time: '按时间', praiseAmount: '按好评数' };
const periodNames: Record<Period, string> = { SEVEN_DAY: '7天内笔记', ONE_MONTH: '30天内笔记' };

type Props = {
  sorting: Sorting;
  onSort: (sorting: Sorting) => void;
  periods: readonly Period[];
  onPeriods: (periods: Period[]) => void;
};

/** Sorts the notes and limits their age. */
export const NoteChoiceBar = ({ sorting, onSort, periods, onPeriods }: Props) => (
  <View style={styles.bar}>
    {(['time', 'praiseAmount'] as const).map((by) => (
      <Chip
        key={by}
        label={sorts[by]}
        isOn={!!sorting[by]}
        onPress={() => {
          // The next sorting depends on the chip and on the current one. A first press on time
          // gives ASC and a second DESC, and a press on praise then drops time and starts with
          // DESC.
          onSort(nextSorting(by, sorting));
          // Reports the chip that was pressed, not the direction that follows from it.
          track('SWITCH_NOTE_SORT', { 排序方式: sorts[by] });
        }}
      >
        <Arrows order={sorting[by]} />
      </Chip>
    ))}
    {(['SEVEN_DAY', 'ONE_MONTH'] as const).map((period) => (
      <Chip
        key={period}
        label={periodNames[period]}
        isOn={periods.includes(period)}
        onPress={() => {
          // Changes this period and leaves the other alone, so both can be on. Pressing 7 days, 30
          // days and 30 days again leaves just 7 days.
          onPeriods(arrayAddAnDel(periods, period));
          track('FILTER_NOTE', { 筛选项: periodNames[period] });
        }}
      />
    ))}
  </View>
);

const track = (event: 'SWITCH_NOTE_SORT' | 'FILTER_NOTE', choice: Record<string, string>) =>
  sendBuryingPointAndSave('ROOM', 'ROOM_NOTE', event, choice);

type ChipProps = { label: string; isOn: boolean; onPress: () => void; children?: ReactNode };

/**
 * One flag feeds both heldState and the colours, so they can't disagree. Period chips pass no
 * children and so have no arrows.
 */
const Chip = ({ label, isOn, onPress, children }: ChipProps) => (
  <Pressable role="button" {...heldState(isOn)} onPress={onPress} style={[styles.chip, isOn && styles.on]}>
    <Text style={[styles.label, isOn && styles.onLabel]}>{label}</Text>
    {children}
  </Pressable>
);

/**
 * Without an order, both arrows keep the prompt colour, which shows that the list isn't sorted
 * this way.
 */
const Arrows = ({ order }: { order: Sorting['time'] }) => (
  <View>
    <IconFont name="xiala" size={7} color={order === 'ASC' ? colors.active : colors.prompt} />
    <IconFont name="xiala-down" size={7} color={order === 'DESC' ? colors.active : colors.prompt} />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: space.small, padding: space.medium, paddingBottom: 10 },
  chip: {
    flexGrow: 1,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    paddingHorizontal: space.tiny,
    borderRadius: 2,
    backgroundColor: colors.page,
  },
  on: { backgroundColor: colors.activeGround },
  label: { fontSize: text.small, color: colors.muted },
  onLabel: { color: colors.active },
});
