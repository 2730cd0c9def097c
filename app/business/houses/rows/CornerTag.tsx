/*
 * Draws a short text on a coloured ground. It sets no position, so whoever uses it has to place it
 * in the corner.
 */
import { StyleSheet, Text } from 'react-native';

import { colors } from '../../../core/theme/theme';

/** A tag in the corner of a house's picture. */
export const CornerTag = ({ color, children }: { color: string; children: string }) => (
  <Text style={[styles.tag, { backgroundColor: color }]}>{children}</Text>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderBottomRightRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
  },
});
