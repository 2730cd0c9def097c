/*
 * Draws a small badge at the left edge of the box that holds it. The caller's `style` comes last
 * and so wins over the defaults.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { TouchThrough } from '../../../core/native/touch/TouchThrough';
import { colors, radius } from '../../../core/theme/theme';

/** Marks a picture or video that the office hasn't approved yet. */
export const AuditMark = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <TouchThrough>
    <Text style={[styles.mark, style]}>审</Text>
  </TouchThrough>
);

/**
 * There is no `top` here, so the caller gives the height, as the preview does with 32%.
 */
const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    left: 10,
    width: 30,
    borderRadius: radius.small,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: colors.price,
  },
});
