/*
 * Draws one pressable footer entry: a glyph above a small label. A press goes through
 * `useSlowPress`, whose `isSlow` swaps the glyph for a spinner in the same colour. `color` tints
 * only those two; the label stays faint.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';
import { useSlowPress } from '../buttons/useSlowPress';

/**
 * Leave `isOpen` out for an entry that unfolds nothing: `aria-expanded` is then undefined instead
 * of false.
 */
type Props = { label: string; icon: IconName; color?: string; isOpen?: boolean; onPress: () => unknown };

/** An entry of a detail's footer, with its icon above its name. */
export function FooterItem({ label, icon, color = colors.faint, isOpen, onPress }: Props) {
  const { isSlow, press } = useSlowPress(onPress);
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      hitSlop={4}
      onPress={() => void press()}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      {isSlow ? (
        <ActivityIndicator accessibilityLabel="加载中" size={18} color={color} style={styles.wait} />
      ) : (
        // The glyph "fenxiang" fills more of its box than the others.
        <IconFont name={icon} size={icon === 'fenxiang' ? 18 : 22} color={color} style={styles.icon} />
      )}
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * Glyph and spinner both take 22 points of height, so the label doesn't jump when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  item: { minWidth: 36, height: 44, alignItems: 'center', justifyContent: 'space-evenly' },
  pressed: { opacity: 0.6 },
  icon: { lineHeight: 22 },
  wait: { height: 22 },
  label: { fontSize: 11, color: colors.faint },
});
