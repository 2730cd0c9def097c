/*
 * Draws one answer of a radio group: an icon, a label and optional content after it. It keeps no
 * state, so the caller has to set `isChosen` on one answer and clear it on the others when a tap
 * is reported.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';

type Props = {
  label: string;
  isChosen: boolean;
  /**
   * Also called when the chosen answer is tapped again, so it must bear repetition.
   */
  onPress: () => void;
  /**
   * Applied after the option's own style and therefore wins over it.
   */
  style?: StyleProp<ViewStyle>;
  /** What stands after the label. */
  children?: ReactNode;
};

/** One of several answers, of which only one holds. */
export const RadioOption = ({ label, isChosen, onPress, style, children }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.option, style]}
  >
    <IconFont
      name={isChosen ? 'xuanzhong' : 'weixuanzhong'}
      size={16}
      color={isChosen ? colors.active : '#CFD1D5'}
    />
    <Text style={styles.label}>{label}</Text>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: text.normal, color: colors.text },
});
