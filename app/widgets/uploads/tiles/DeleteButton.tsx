/*
 * Draws a small cross at the top right of whatever holds it, and leaves the deleting to `onPress`.
 * The icon has no words, so `label` is what a screen reader says.
 */
import { Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius } from '../../../core/theme/theme';

/** The cross in the corner of a tile. */
export const DeleteButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" accessibilityLabel={label} hitSlop={8} onPress={onPress} style={styles.button}>
    <IconFont name="guanbi" size={10} color={colors.surface} />
  </Pressable>
);

/**
 * With 8 more on each side from `hitSlop`, these 20 by 20 points can be touched on 36 by 36.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: radius.small,
    borderBottomLeftRadius: radius.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
