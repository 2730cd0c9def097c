/*
 * Lays out one note of the list: its author, then its content with the actions in the corner and a
 * delete button at the end. The card checks no rights itself. Whether `onDelete` was passed
 * decides if the button is there.
 */
import { StyleSheet, View } from 'react-native';

import { NoteActions } from '../../business/notes/NoteActions';
import { NoteAuthor } from '../../business/notes/NoteAuthor';
import { NoteContent } from '../../business/notes/NoteContent';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import { useWork } from '../../core/useWork';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Props = {
  note: RoomNoteRecord;
  house: RoomRecord;
  /** Missing if the broker may not delete the note. */
  onDelete?: () => Promise<unknown>;
};

export function NoteListCard({ note, house, onDelete }: Props) {
  // `work` is given the deletion function itself, not a promise, so it is `work` that starts the
  // deletion on a press.
  const work = useWork();
  return (
    <View style={styles.card}>
      <NoteAuthor note={note} />
      <NoteContent
        note={note}
        house={house}
        corner={<NoteActions note={note} house={house} from="笔记列表" />}
        end={
          onDelete && (
            <ThemedButton type="view" accessibilityLabel="删除笔记" onPress={() => work(onDelete)}>
              <IconFont name="shanchu1" size={16} color={colors.faint} />
            </ThemedButton>
          )
        }
      />
    </View>
  );
}

/**
 * The line is drawn on top of each card, so the last one has none below it.
 */
const styles = StyleSheet.create({
  card: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
});
