import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';

type Props = { label: string; icon: IconName; color?: string; isOpen?: boolean; onPress: () => void };

/** One entry of the footer: its picture over its name. */
export const FooterItem = ({ label, icon, color = colors.faint, isOpen, onPress }: Props) => (
  <Pressable
    role="button"
    aria-expanded={isOpen}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.item, pressed && styles.pressed]}
  >
    {/* This one fills its square more than the others. */}
    <IconFont name={icon} size={icon === 'fenxiang' ? 18 : 22} color={color} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  item: { minWidth: 36, height: 44, alignItems: 'center', justifyContent: 'space-evenly' },
  pressed: { opacity: 0.6 },
  icon: { lineHeight: 22 },
  label: { fontSize: 11, color: colors.faint },
});
