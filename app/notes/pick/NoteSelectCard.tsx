/*
 * Puts a radio button to the left of a note card. A press runs `onChoose` through `useSlowPress`,
 * whose `isSlow` swaps the tick for a spinner. The card itself is no button, so the press has to
 * land on the radio column.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { NoteCard } from '../../business/notes/NoteCard';
import { PraiseCount } from '../../business/notes/PraiseCount';
import { colors, space } from '../../core/theme/theme';
import type { NotedHouse } from '../../domain/notes/noteSections';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { TickMark } from '../../widgets/buttons/TickMark';
import { useSlowPress } from '../../widgets/buttons/useSlowPress';

/**
 * `isChosen` belongs to the parent, so a press alone does not move the tick: it moves when the
 * parent accepts the note.
 */
type Props = { note: RoomNoteRecord; house: NotedHouse; isChosen: boolean; onChoose: () => Promise<void> };

/** A note with a radio button. */
export function NoteSelectCard({ note, house, isChosen, onChoose }: Props) {
  const { isSlow, press } = useSlowPress(onChoose);
  return (
    <View style={styles.row}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        accessibilityLabel={`选择${note.operatorName ?? ''}的笔记`}
        onPress={() => void press()}
        style={styles.radio}
      >
        {isSlow ? <ActivityIndicator size="small" color={colors.active} /> : <TickMark isChosen={isChosen} />}
      </Pressable>
      <NoteCard note={note} house={house} corner={<PraiseCount note={note} />} />
    </View>
  );
}

/**
 * The fixed width of the radio column keeps the note card in place when the spinner replaces the
 * tick.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: space.medium, paddingRight: space.medium },
  // At the height of the writer's name.
  radio: { width: 48, alignItems: 'center', paddingTop: 26 },
});
