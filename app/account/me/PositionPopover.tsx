/*
 * Draws a small floating menu with one row for each position it is given, and hands the tapped
 * position to the caller. It keeps no state: the caller decides when the menu is mounted, how far
 * down it stands and what a choice does, including taking the menu away again.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, radius, shadow, text } from '../../core/theme/theme';
import type { PositionLink } from '../../domain/persons/persons';
import { ChoiceRows } from '../../widgets/lists/ChoiceRows';
import { positionText } from './changeOfPosition';

/**
 * `top` is the distance from the upper edge of the parent view, since the menu is placed
 * absolutely in it.
 */
type Props = { positions: PositionLink[]; top: number; onChoose: (position: PositionLink) => void };

/** The positions that the broker can change to, shown where he has tapped. */
export const PositionPopover = ({ positions, top, onChoose }: Props) => (
  <View style={[styles.place, { top }]}>
    <View style={styles.pointer} />
    <View style={styles.box}>
      <ChoiceRows room={HIGHEST} rowHeight={ROW}>
        {positions.map((position, index) => (
          <Pressable
            key={position.id}
            role="menuitem"
            onPress={() => onChoose(position)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            {index > 0 && <View style={styles.line} />}
            <Text style={styles.label}>{positionText(position)}</Text>
          </Pressable>
        ))}
      </ChoiceRows>
    </View>
  </View>
);

/**
 * Used twice, and both uses have to agree: ChoiceRows gets it as the row height, and each row
 * takes it as its minimum. At normal font size a label of one line needs 12 + 20 + 12 = 44, so the
 * row stays at 48, but two lines need 64 and exceed it.
 */
const ROW = 48;
/**
 * At 48 a row, 320 holds six rows and two thirds of a seventh.
 */
const HIGHEST = 320;

/**
 * The pointer is a square turned by 45 degrees, and the box drawn after it covers all but its tip.
 * It has to stay outside the box, whose `overflow: 'hidden'` would cut it off. That clipping keeps
 * the background of a pressed row inside the rounded corners.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 87.5, width: 200 },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 20,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.surface,
  },
  box: {
    overflow: 'hidden',
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  row: { minHeight: ROW, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  pressed: { backgroundColor: colors.page },
  line: {
    position: 'absolute',
    top: 0,
    left: 16,
    right: 16,
    height: StyleSheet.hairlineWidth,
    backgroundColor: colors.line,
  },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.text },
});
