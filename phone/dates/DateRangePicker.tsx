/*
 * Lets the broker choose a range of days in a calendar of one month. The state holds the chosen
 * range and, apart from it, the month in view, so a range may begin in one month and end in
 * another. Taps go through `extended`, which decides whether a day starts a new range or completes
 * the current one. The caller hears of the choice only when it is confirmed.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { columnWidth } from '../../app/core/theme/columnWidth';
import { IconFont } from '../../app/core/theme/IconFont';
import { colors, radius, space, text } from '../../app/core/theme/theme';
import {
  type DateRange,
  daysOf,
  extended,
  midnightOf,
  type PartialRange,
  type PresetRange,
} from './dateRange';

type Props = {
  preset: PresetRange;
  /**
   * Both dates are local midnights, so `endDate` is the start of the last day, not its end.
   */
  onPick: (range: DateRange) => void;
  onClose: () => void;
};

/** Shows one month. The first tap chooses the first day, the second the last one. */
export function DateRangePicker({ preset, onPick, onClose }: Props) {
  // The cells carry midnights and `isEdge` compares with `===`, so a preset of 15:00 must first be
  // cut to 0:00 or its day wouldn't be marked. A missing date stays undefined. A preset that
  // changes later has no effect while the picker is open.
  const [{ begin, end }, setRange] = useState<PartialRange>({
    begin: midnightOf(preset.beginDate),
    end: midnightOf(preset.endDate),
  });
  // Opens at the month of the last chosen day, or at the current month if there is none.
  const [month, setMonth] = useState(() => new Date(end ?? Date.now()));
  // Day 1 exists in every month. Keeping the 31st of January would turn a step forward into March.
  // `Date` also carries over the year: month -1 is December of the year before.
  const turn = (by: number) => setMonth(new Date(month.getFullYear(), month.getMonth() + by, 1));

  // After the first tap there is no `end` yet, and the range is that one day.
  const isInside = (day: number) => begin !== undefined && day >= begin && day <= (end ?? begin);
  const isEdge = (day: number) => day === begin || day === end;
  // A single day needs only one tap.
  const confirm = () => begin !== undefined && onPick({ beginDate: begin, endDate: end ?? begin });

  // When both ends are set, as with a full preset, the next tap begins a new range. From the 1st
  // to the 3rd, a tap on the 29th leaves just that day, and one on the 20th then gives the 20th to
  // the 29th. Confirming without any day does nothing.
  return (
    <View style={styles.picker}>
      <View style={styles.head}>
        <Link label="取消" color={colors.muted} onPress={onClose} />
        <Text role="heading" style={styles.title}>
          选择日期
        </Text>
        <Link label="确定" color={colors.active} onPress={confirm} />
      </View>
      <View style={styles.head}>
        <Arrow label="上个月" onPress={() => turn(-1)} />
        <Text style={styles.month}>{`${month.getFullYear()}年${month.getMonth() + 1}月`}</Text>
        <Arrow label="下个月" onPress={() => turn(1)} isForward />
      </View>
      <View style={styles.days}>
        {[...'一二三四五六日'].map((name) => (
          <Text key={name} style={[styles.day, styles.weekday]}>
            {name}
          </Text>
        ))}
        {daysOf(month.getFullYear(), month.getMonth()).map((day, place) =>
          day === undefined ? (
            <View key={place} style={styles.day} />
          ) : (
            <Pressable
              key={place}
              role="button"
              accessibilityLabel={`${month.getMonth() + 1}月${new Date(day).getDate()}日`}
              aria-selected={isInside(day)}
              onPress={() => setRange(extended({ begin, end }, day))}
              style={[styles.day, isInside(day) && styles.inside, isEdge(day) && styles.edge]}
            >
              <Text style={[styles.number, isEdge(day) && styles.edgeNumber]}>{new Date(day).getDate()}</Text>
            </Pressable>
          ),
        )}
      </View>
    </View>
  );
}

const Link = ({ label, color, onPress }: { label: string; color: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={10} onPress={onPress}>
    <Text style={{ fontSize: text.medium, color }}>{label}</Text>
  </Pressable>
);

/**
 * Both directions share one icon, turned by 180 degrees for the next month. It has no text, so the
 * label is what a screen reader can say.
 */
const Arrow = ({
  label,
  isForward,
  onPress,
}: {
  label: string;
  isForward?: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    hitSlop={10}
    onPress={onPress}
    style={isForward && styles.turned}
  >
    <IconFont name="jiantouzuo" size={16} color={colors.muted} />
  </Pressable>
);

/**
 * The longest case is 6 empty places and 31 days: 37 cells, thus six rows. With the row of weekday
 * names that makes the seven rows of 40.
 */
const styles = StyleSheet.create({
  picker: { padding: space.medium, gap: space.medium, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: text.large, fontWeight: '500', color: colors.text },
  month: { fontSize: text.medium, color: colors.text },
  turned: { transform: [{ rotate: '180deg' }] },
  // Always room for six weeks, so that nothing moves when the month changes.
  days: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', height: 40 * 7 },
  day: { width: columnWidth(7), height: 40, alignItems: 'center', justifyContent: 'center' },
  weekday: { textAlign: 'center', lineHeight: 40, fontSize: text.small, color: colors.faint },
  inside: { backgroundColor: colors.activeGround },
  edge: { borderRadius: radius.medium, backgroundColor: colors.active },
  number: { fontSize: text.medium, color: colors.text },
  edgeNumber: { color: colors.surface },
});
