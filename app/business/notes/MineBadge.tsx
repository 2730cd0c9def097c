/*
 * Draws a fixed label without props, so whoever uses it decides whether it belongs there, as
 * `NoteAuthor` does by `note.itself`.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, radius } from '../../core/theme/theme';

/** Marks what the signed-in broker has written. */
export const MineBadge = () => <Text style={styles.badge}>我的</Text>;

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 10,
    lineHeight: 15,
    color: colors.surface,
    backgroundColor: colors.accent,
  },
});
