/*
 * Draws a small label on one line, which cuts off its text at a width of 100.
 */
import { StyleSheet, Text } from 'react-native';

import { colors } from '../../../core/theme/theme';

/** Shows the broker's commission before the name of a house. */
export const CommissionBadge = ({ children }: { children: string }) => (
  <Text numberOfLines={1} style={styles.commission}>
    {children}
  </Text>
);

/**
 * Without `overflow: 'hidden'`, iOS paints the background of a Text beyond its round corners.
 */
const styles = StyleSheet.create({
  commission: {
    maxWidth: 100,
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
    backgroundColor: colors.active,
  },
});
