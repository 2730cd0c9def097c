/*
 * Draws a one-line bar with the main facts of a house and ties it to a panel with the rest. The
 * open state is held here and passed down. There are two bars: the one in the page opens the
 * panel, and the one handed to `NoteRoomSummary` is drawn inside it and closes it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { firstName } from '../../domain/houses/names';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { NoteRoomSummary } from './NoteRoomSummary';

/** Names the house of a note. A tap shows its facts above the note. */
export function NoteRoomBar({ house }: { house: RoomRecord }) {
  // Only the panel and its bar follow this state. The bar in the page is drawn as closed
  // throughout.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Bar house={house} isOpen={false} onPress={() => setIsOpen(true)} />
      <NoteRoomSummary
        house={house}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        bar={<Bar house={house} isOpen onPress={() => setIsOpen(false)} />}
      />
    </>
  );
}

const BLANK = '\u00a0';

type BarProps = { house: RoomRecord; isOpen: boolean; onPress: () => void };

/**
 * An area of 120 is shown as `120平米`, between the name and the decoration. A missing area leaves
 * just the unit, and `join` turns a missing decoration into an empty text.
 */
const Bar = ({ house, isOpen, onPress }: BarProps) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.bar}>
    <Text numberOfLines={1} style={styles.name}>
      {[firstName(house.gardenName), `${house.coveredArea ?? ''}平米`, house.roomDecorationEnumDesc].join(
        BLANK,
      )}
    </Text>
    <Text style={styles.fold}>{isOpen ? '收起' : '展开'}</Text>
  </Pressable>
);

/**
 * `flex: 1` gives the name the width that the fold label leaves over, so a long name is cut off
 * before it can push the label out.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.page,
  },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  fold: { fontSize: text.normal, color: colors.active },
});
