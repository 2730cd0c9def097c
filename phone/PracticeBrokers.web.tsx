/*
 * Shows the practice accounts in two layouts, a column beside the drawn phone and a compact strip
 * below the app. Both run through the same table, and a tap hands the number with the shared
 * password to `fillIn`, which the parent supplies. Neither layout keeps state or signs anybody in.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { colors, radius, space, text } from '../app/core/theme/theme';
import type { FillIn } from './practice/signInForm.web';

/**
 * Used both in the printed hint and in what a tap passes on, so the two can't differ.
 */
const PASSWORD = 'Velmora1';
/**
 * The number comes first, then the label of the rights. The number is also the React key in both
 * layouts, so no number may appear twice.
 */
const brokers = [
  ['13800000001', '全部权限'],
  ['13800000002', '无房客源权限'],
  ['13800000003', '摄影师'],
  ['13800000004', '其他团队'],
];

/**
 * Without `fillIn` the column disables its rows, hides the action word and makes the numbers
 * selectable, so they can still be copied by hand.
 */
type Props = { fillIn?: FillIn };

/** Beside the drawn phone. */
export const BrokerList = ({ fillIn }: Props) => (
  <View style={styles.list}>
    <Text role="heading" style={styles.name}>
      Velmora经纪
    </Text>
    <Text style={styles.hint}>练习账号，密码均为 {PASSWORD}</Text>
    {brokers.map(([phone, rights]) => (
      <Pressable
        key={phone}
        role="button"
        disabled={!fillIn}
        onPress={() => fillIn?.(phone, PASSWORD)}
        style={({ pressed }) => [styles.row, !!fillIn && styles.open, pressed && styles.pressed]}
      >
        <View style={styles.broker}>
          <Text selectable={!fillIn} style={styles.number}>
            {phone}
          </Text>
          <Text style={styles.rights}>{rights}</Text>
        </View>
        {fillIn && <Text style={styles.action}>填入</Text>}
      </Pressable>
    ))}
    <Text style={styles.hint}>在登录页点击账号，即可填入</Text>
  </View>
);

/** Below the app, where there is no room beside it. */
export function BrokerStrip({ fillIn }: Props) {
  // Follows the window, so turning the device changes the layout. At 600 the title and the cells
  // share a line, at 400 the title stands above the cells, and at 340 the cells also get the wider
  // basis of `half`.
  const { width } = useWindowDimensions();
  return (
    // A phone that lies on its side has little height to spare.
    <View style={[styles.strip, width > 560 && styles.line]}>
      <Text style={styles.title}>练习账号，点击即可填入</Text>
      <View style={styles.cells}>
        {brokers.map(([phone, rights]) => (
          <Pressable
            key={phone}
            role="button"
            onPress={() => fillIn?.(phone, PASSWORD)}
            style={({ pressed }) => [styles.cell, width < 350 && styles.half, pressed && styles.pressed]}
          >
            <Text numberOfLines={1} style={styles.role}>
              {rights}
            </Text>
            <Text numberOfLines={1} style={styles.digits}>
              {phone}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * `half` has to come after `cell` in the style array, because it replaces the basis of 0. Two
 * cells at 40% fit in a row and a third would make 120%, so four accounts wrap into two rows.
 */
const styles = StyleSheet.create({
  list: { width: 264, gap: space.small },
  name: { fontSize: 26, fontWeight: 'bold', color: colors.text },
  hint: { fontSize: text.small, lineHeight: 18, color: colors.muted },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: space.medium,
    borderRadius: radius.medium,
    backgroundColor: '#F6F8FC',
  },
  open: { backgroundColor: colors.surface },
  pressed: { opacity: 0.6 },
  broker: { gap: 2 },
  number: { fontSize: text.medium, color: colors.text, fontVariant: ['tabular-nums'] },
  rights: { fontSize: text.small, color: colors.muted },
  action: { fontSize: text.normal, color: colors.active },
  strip: { gap: 6, padding: 10, paddingTop: 8, backgroundColor: '#EAEFF8' },
  title: { textAlign: 'center', fontSize: text.small, color: colors.muted },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  cells: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  cell: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 7,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  half: { flexBasis: '40%' },
  role: { fontSize: text.small, color: colors.active },
  digits: { fontSize: 11, color: colors.muted, fontVariant: ['tabular-nums'] },
});
