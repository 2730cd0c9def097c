/*
 * Draws one choice of a filter panel. It keeps no state of its own, so a press changes nothing
 * until the owner passes a new `isMarked`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { TickMark } from '../../widgets/buttons/TickMark';

type Props = {
  name: string;
  /**
   * Colours the name, sets the checked state for screen readers and fills the tick if there is
   * one.
   */
  isMarked: boolean;
  onPress: () => void;
  /** At the right of the name. */
  detail?: string;
  /** Shows a tick, because several rows can be chosen. */
  hasTick?: boolean;
};

/**
 * `!!detail` turns an empty string into false, because React Native can't render a bare string
 * outside a `Text`.
 */
export const PanelRow = ({ name, isMarked, onPress, detail, hasTick }: Props) => (
  <Pressable
    role={hasTick ? 'checkbox' : 'radio'}
    aria-checked={isMarked}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={[styles.name, isMarked && styles.marked]}>{name}</Text>
    {!!detail && <Text style={styles.detail}>{detail}</Text>}
    {hasTick && <TickMark isChosen={isMarked} />}
  </Pressable>
);

/**
 * The name takes the free width and so pushes the detail and the tick to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  marked: { color: colors.active },
  detail: { fontSize: text.small, color: colors.faint },
});
