/*
 * Turns a type and a few measures into a pressable with the colours of the theme. The types fall
 * into three groups: `view` shows its children as they are, `text` is a bare label, and the others
 * are boxes with size, margins and background. `disabled` and `loading` both stop presses, but
 * only `disabled` changes the colours.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type DimensionValue,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { heldState } from '../../core/native/heldState';
import { colors, Primary } from '../../core/theme/theme';

/** What a thumb hits without aiming, in points. Around lower buttons it may land that much above or below. */
const THUMB = 44;

type Props = {
  onPress?: (event: GestureResponderEvent) => void;
  type?: keyof typeof Primary.button;
  radius?: boolean;
  loading?: boolean;
  disabled?: boolean;
  height?: number;
  /** In points, as a share of the parent ("50%"), or "auto" for the width of the label. */
  width?: DimensionValue;
  marginTop?: number;
  marginRight?: number;
  marginBottom?: number;
  marginLeft?: number;
  /**
   * Applied last, so it overrides the box. The touch area still follows the `height` prop, not a
   * height given here.
   */
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  'aria-selected'?: boolean;
  children?: ReactNode;
};

/** The button of the whole app: `highlight` for main actions, `primary` and `default` for chosen and open options. */
export function ThemedButton({
  type = 'default',
  radius,
  loading,
  disabled,
  height = 44,
  width = 200,
  ...props
}: Props) {
  const {
    onPress,
    style,
    fontStyle,
    children,
    accessibilityLabel,
    marginTop,
    marginRight,
    marginBottom,
    marginLeft,
  } = props;
  // Falls back to the default look if the theme has no entry for the type at run time.
  const kind = Primary.button[type] ?? Primary.button.default;
  // Without a box, `width`, `height`, `radius` and the margins have no effect.
  const isBox = type !== 'text' && type !== 'view';
  const { backgroundColor, color } = isBox && disabled ? Primary.button.disabled : kind;

  const box: ViewStyle = {
    width,
    height,
    marginTop,
    marginRight,
    marginBottom,
    marginLeft,
    backgroundColor,
    borderRadius: radius ? height / 2 : 4,
    ...(width === 'auto' && { flexGrow: 0, alignSelf: 'flex-start' }),
    ...(type === 'vacuity' &&
      !disabled && { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.active }),
  };
  // A box 30 points high gets (44 - 30) / 2 = 7 more above and below. From 44 points on it gets
  // none, and never a negative amount.
  const around = Math.max(0, (THUMB - height) / 2);
  // A bare label has no background to turn grey, so when disabled it takes the disabled background
  // colour for its text.
  const labelColor =
    type === 'text' ? (disabled ? Primary.button.disabled.backgroundColor : colors.active) : color;

  return (
    <Pressable
      role="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-busy={loading}
      {...heldState(props['aria-selected'])}
      disabled={disabled || loading}
      hitSlop={isBox ? { top: around, bottom: around } : 8}
      onPress={onPress}
      style={({ pressed }) => [type !== 'view' && styles.row, isBox && box, pressed && styles.pressed, style]}
    >
      {type === 'view' ? (
        children
      ) : (
        <>
          {loading && <ActivityIndicator size="small" color={labelColor} style={styles.spinner} />}
          <Text style={[{ color: labelColor, fontSize: kind.fontSize }, fontStyle]}>{children}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  spinner: { transform: [{ scale: 0.8 }], marginRight: 4 },
});
