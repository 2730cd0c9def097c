import { StyleSheet, Text } from 'react-native';

import { colors } from '../../core/theme/theme';
import { upTo99 } from '../../core/tool/numbers';

type Props = {
  children: number;
  /** Distances from the upper right corner of the box that it belongs to. */
  top: number;
  right: number;
};

/** A red count on a tab or an option, such as the number of new messages behind it. */
export const CountBadge = ({ children, ...place }: Props) => (
  <Text style={[styles.badge, place]}>{upTo99(children)}</Text>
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
