/*
 * Draws a tick mark and a short text as one checkbox, whose state is kept by the parent: a tap
 * calls `onPress`, and the mark follows `isTicked`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { TickMark } from '../../buttons/TickMark';

type Props = {
  /**
   * Renamed to `shown` inside the component, where `text` is the theme's.
   */
  text: string;
  /** For screen readers, if the text alone doesn't say enough. */
  label?: string;
  isTicked: boolean;
  /**
   * Stops taps and greys the mark, but the text keeps its colour.
   */
  isLocked?: boolean;
  onPress: () => void;
};

/** A tick box at the end of a row. */
export const RowTick = ({ text: shown, label = shown, isTicked, isLocked, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isTicked}
    aria-disabled={isLocked}
    accessibilityLabel={label}
    disabled={isLocked}
    hitSlop={space.tiny}
    onPress={onPress}
    style={styles.tick}
  >
    <TickMark isChosen={isTicked} size={16} color={isLocked ? colors.prompt : undefined} />
    <Text style={styles.text}>{shown}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tick: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  text: { fontSize: text.normal, color: colors.text },
});
