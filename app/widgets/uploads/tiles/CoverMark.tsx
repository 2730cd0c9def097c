/*
 * Draws a low label that is either a half transparent offer or, in the accent colour, the mark of
 * the cover. It keeps no state: a press calls `onPress`, and the look changes once the parent
 * passes another `isCover`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';

type Props = { isCover: boolean; onPress: () => void };

/** Marks a picture's tile as the cover, or offers to make it the cover. */
export const CoverMark = ({ isCover, onPress }: Props) => (
  <Pressable
    role="button"
    disabled={isCover}
    hitSlop={{ top: 6, bottom: space.tiny / 2 }}
    onPress={onPress}
    style={[styles.mark, isCover && styles.cover]}
  >
    <Text style={styles.text}>{isCover ? '封面图' : '设为封面图'}</Text>
  </Pressable>
);

/**
 * `cover` stands after `mark` in the style list, so its background wins.
 */
const styles = StyleSheet.create({
  mark: { height: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  cover: { backgroundColor: colors.accent },
  text: { fontSize: text.small, color: colors.surface },
});
