/*
 * Draws the main button of a credential form, which tells apart a form that can't be sent yet from
 * one that is being sent.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, text } from '../../core/theme/theme';

type Props = { label: string; busyLabel: string; isBusy: boolean; isActive?: boolean; onPress: () => void };

export function SubmitButton({ label, busyLabel, isBusy, isActive = true, onPress }: Props) {
  // Inactive really disables the button. Busy leaves it enabled but swallows the press, and shows
  // the pressed colour with `busyLabel` until the parent resets `isBusy`.
  return (
    <Pressable
      role="button"
      disabled={!isActive}
      aria-busy={isBusy}
      onPress={() => !isBusy && onPress()}
      style={({ pressed }) => [
        styles.button,
        (pressed || isBusy) && styles.pressed,
        !isActive && styles.inactive,
      ]}
    >
      <Text style={styles.label}>{isBusy ? busyLabel : label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.active,
  },
  pressed: { backgroundColor: '#2F5FD3' },
  inactive: { backgroundColor: '#9FB9F6' },
  label: { fontSize: text.large, color: colors.surface },
});
