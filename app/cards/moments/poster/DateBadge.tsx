/*
 * Draws today's month and day on either side of a slanted line, with the English ending after the
 * day. showDateDesc handles the days from 11 to 19 first, so 12 gets "th" although 22 gets "nd".
 */
import { StyleSheet, Text, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { useToday } from '../../../core/time/useNow';

const unit = screen.width / 375;

/** The ending of an English ordinal, as in "1st". */
export const showDateDesc = (day: number) =>
  (day > 10 && day < 20 ? undefined : { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10]) ?? 'th';

/** Today's month and day, with a line between them. */
export function DateBadge({ color }: { color: string }) {
  const today = new Date(useToday());
  // getMonth counts from 0, so March comes as 2 and is shown as 3.
  const [month, day] = [today.getMonth() + 1, today.getDate()];
  return (
    <View style={styles.badge}>
      <Text style={[styles.number, { left: month > 9 ? -3 * unit : 5 * unit, top: -2 * unit, color }]}>
        {month}
      </Text>
      <View style={[styles.stroke, { backgroundColor: color }]} />
      <Text style={[styles.number, { right: (day > 9 ? 12 : 18) * unit, bottom: -4 * unit, color }]}>
        {day}
      </Text>
      <Text style={[styles.suffix, { right: (day > 9 ? 0 : 6) * unit, color }]}>{showDateDesc(day)}</Text>
    </View>
  );
}

/**
 * The numbers and the ending are placed absolutely in a box of fixed size, so a second digit
 * doesn't push anything aside. The offsets above make room for it instead.
 */
const styles = StyleSheet.create({
  badge: { width: 56 * unit, height: 31.6 * unit },
  number: { position: 'absolute', fontSize: 18 * unit, lineHeight: 21 * unit },
  stroke: {
    position: 'absolute',
    left: 6 * unit,
    top: 15 * unit,
    width: 31.6 * unit,
    height: unit,
    transform: [{ rotate: '-56deg' }],
  },
  suffix: { position: 'absolute', bottom: -2 * unit, fontSize: 8 * unit, lineHeight: 11 * unit },
});
