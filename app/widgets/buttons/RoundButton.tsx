/*
 * Draws a round gradient button with an icon above a short label, meant to stand inside
 * `SlidingButtons`. It takes its diameter and its press retention from there, so that a thumb
 * still counts as on the button while the group slides back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';
import { heldWhileSliding, ROUND } from './SlidingButtons';

type Props = { icon: IconName; label: string; onPress: () => void };

/** A round button that floats over a list. */
export const RoundButton = ({ icon, label, onPress }: Props) => (
  <Pressable {...heldWhileSliding} role="button" accessibilityLabel={label} onPress={onPress}>
    <LinearGradient
      colors={['#35B8F6', '#376DEA']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.button}
    >
      <IconFont name={icon} size={16} color={colors.surface} />
      <Text style={styles.label}>{label}</Text>
    </LinearGradient>
  </Pressable>
);

/**
 * `SlidingButtons` works out from `ROUND` how far to slide: 44 + 2 × 15 = 74 points. A width set
 * here by hand could leave part of the button in sight.
 */
const styles = StyleSheet.create({
  button: {
    width: ROUND,
    height: ROUND,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND / 2,
    boxShadow: '0 1px 4px rgba(80, 129, 239, 0.35)',
  },
  label: { fontSize: 11, lineHeight: 13, fontWeight: 'bold', color: colors.surface },
});
