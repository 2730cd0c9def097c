import { StyleSheet, Text } from 'react-native';

import { colors } from '../../core/theme/theme';

type Props = {
  children: number | string;
  /** From the upper right corner of what it counts for. */
  top: number;
  right: number;
};

/** How much is new behind a tab or an option. */
export const CountBadge = ({ children, ...place }: Props) => (
  <Text style={[styles.badge, place]}>{children}</Text>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    minWidth: 14,
    paddingHorizontal: 3,
    overflow: 'hidden',
    borderRadius: 7,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.danger,
  },
});
