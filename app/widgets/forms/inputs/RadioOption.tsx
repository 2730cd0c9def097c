/*
 * Draws a tick mark, a label and any `children` as one area to press. It keeps no state: a tap
 * only calls `onPress`, and the mark changes when the parent passes another `isChosen`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { TickMark } from '../../buttons/TickMark';

type Props = {
  label: string;
  isChosen: boolean;
  disabled?: boolean;
  /**
   * Called for a tap on the chosen option too, so the parent decides whether that clears it.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Its colour gives way to the grey of a disabled option, which comes later in the style array.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Shown after the label. */
  children?: ReactNode;
};

/** One of several options of which only one can be chosen. */
export const RadioOption = ({ label, isChosen, disabled, onPress, style, textStyle, children }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    aria-disabled={disabled}
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.option, style]}
  >
    <TickMark isChosen={isChosen} size={16} />
    <Text style={[styles.label, textStyle, disabled && styles.disabled]}>{label}</Text>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: text.normal, color: colors.text },
  disabled: { color: colors.prompt },
});
