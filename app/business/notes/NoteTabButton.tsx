/*
 * Draws one tab as a label above a short bar; the parent keeps which tab is active and changes it
 * in `onPress`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors } from '../../core/theme/theme';

type Props = { label: string; isActive: boolean; onPress: () => void };

export const NoteTabButton = ({ label, isActive, onPress }: Props) => (
  <Pressable role="tab" aria-selected={isActive} hitSlop={6} onPress={onPress} style={styles.tab}>
    <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
    <View style={[styles.bar, isActive && styles.activeBar]} />
  </Pressable>
);

/**
 * The bar takes its space on inactive tabs too, just without a colour, so the labels stay level
 * when the tab changes.
 */
const styles = StyleSheet.create({
  tab: { alignItems: 'center', gap: 5, marginRight: 18 },
  label: { fontSize: 16, fontWeight: '600', color: colors.muted },
  activeLabel: { color: colors.text },
  bar: { width: 20, height: 2, borderRadius: 1 },
  activeBar: { backgroundColor: colors.active },
});
