/*
 * Stacks the author's band and the texts of a note in one rounded card with a shadow. All props go
 * on to `NoteContent`, and the author gets only the note.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, radius } from '../../core/theme/theme';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { NoteAuthor } from './NoteAuthor';
import { NoteContent } from './NoteContent';

/**
 * `NoteContent` is content with the texts alone, but the author's band needs the whole record, so
 * `note` is narrowed to that.
 */
type Props = Omit<ComponentProps<typeof NoteContent>, 'note'> & { note: RoomNoteRecord };

export const NoteCard = (props: Props) => (
  <View style={styles.card}>
    <View style={styles.content}>
      <NoteAuthor note={props.note} isBand />
      <NoteContent {...props} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(19, 29, 53, 0.1)',
  },
  // Rounds the corners of the coloured band. On the card itself this would cut off its shadow.
  content: { overflow: 'hidden', borderRadius: radius.medium },
});
