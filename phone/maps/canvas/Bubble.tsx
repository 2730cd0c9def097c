/*
 * Draws a rounded box with up to two lines of text and a small triangle below it. Both are
 * coloured apart, so `isChosen` has to switch a style on each.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../../../app/core/theme/theme';

/**
 * Without `width` and `height` the box grows with its text, from 24 points of height upwards.
 */
type Props = {
  width?: number;
  height?: number;
  /**
   * An empty name leaves no line. `!!` matters there: React Native fails on a bare string in a
   * `View`.
   */
  name?: string;
  /** The line under the name. */
  children?: string;
  isChosen?: boolean;
};

/** A speech bubble whose tail points at the place. */
export const Bubble = ({ width, height, name, children, isChosen }: Props) => (
  <View style={styles.pin}>
    <View style={[styles.bubble, { width, height }, isChosen && styles.chosen]}>
      {!!name && (
        <Text numberOfLines={1} style={styles.text}>
          {name}
        </Text>
      )}
      {!!children && (
        <Text numberOfLines={1} style={[styles.text, styles.strong]}>
          {children}
        </Text>
      )}
    </View>
    <View style={[styles.tail, isChosen && styles.chosenTail]} />
  </View>
);

/**
 * The tail has no area of its own. Its top border, cut off slantwise by the transparent side
 * borders, leaves a triangle 10 wide and 5 high.
 */
const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  bubble: {
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.active,
    boxShadow: '0 1px 4px rgba(30, 60, 130, 0.35)',
  },
  text: { fontSize: 11, lineHeight: 15, color: colors.surface },
  strong: { fontWeight: '600' },
  tail: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.active,
  },
  chosen: { backgroundColor: colors.price },
  chosenTail: { borderTopColor: colors.price },
});
