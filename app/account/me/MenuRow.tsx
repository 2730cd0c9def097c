/*
 * Supplies the parts of a menu: a card as the frame, a row that opens something and a row with a
 * switch. Both rows share one style, so they line up when mixed in a card. None of them keeps
 * state; what they show comes from the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { SwitchFace } from '../../core/theme/SwitchFace';
import { colors, radius, space, text } from '../../core/theme/theme';

type RowProps = {
  label: string;
  /**
   * Without an icon no space is held for it, and the label moves to the left edge.
   */
  icon?: IconName;
  /** Shown before the arrow. */
  detail?: string | number;
  onPress: () => void;
};

/** A row that opens something. */
export const MenuRow = ({ label, icon, detail, onPress }: RowProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {!!icon && <IconFont name={icon} size={20} color={colors.active} />}
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.detail}>{detail}</Text>
    <IconFont name="jiantou" size={12} color={colors.faint} />
  </Pressable>
);

/**
 * `onChange` receives the wanted state, not the present one: a tap while `isOn` is true passes
 * false.
 */
type SwitchProps = { label: string; isOn: boolean; onChange: (isOn: boolean) => void };

/**
 * The whole row is the switch and `SwitchFace` only draws it. It flips when the caller passes the
 * new `isOn`, so a change that is not taken up leaves it as it was.
 */
export const MenuSwitch = ({ label, isOn, onChange }: SwitchProps) => (
  <Pressable
    role="switch"
    aria-checked={isOn}
    accessibilityLabel={label}
    onPress={() => onChange(!isOn)}
    style={styles.row}
  >
    <Text style={styles.label}>{label}</Text>
    <SwitchFace isOn={isOn} />
  </Pressable>
);

export const MenuCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

/**
 * The card clips its content, or the background of a pressed first or last row could stick out of
 * the round corners. The label takes all free width and pushes detail and arrow to the right.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: space.small,
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.page },
  label: { flex: 1, fontSize: text.medium, color: colors.text },
  detail: { fontSize: text.normal, color: colors.muted },
});
