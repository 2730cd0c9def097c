/*
 * Frames a note as a card and leaves its content to the shared note component, which also gets the
 * use and lease type of the house.
 */
import { StyleSheet, View } from 'react-native';

import { NoteContent } from '../business/notes/NoteContent';
import { colors, radius } from '../core/theme/theme';
import type { NotedHouse } from '../domain/notes/noteSections';
import type { NoteTexts } from '../domain/notes/roomNotes';

type Props = NotedHouse & { noteItemSelected: NoteTexts };

export const ComplainNoteCard = ({ noteItemSelected, actualUseEnum, leaseTypeEnum }: Props) => (
  <View style={styles.card}>
    <NoteContent note={noteItemSelected} house={{ actualUseEnum, leaseTypeEnum }} foldsWithTab />
  </View>
);

/**
 * `overflow` cuts the content off at the round corners of the border.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radius.medium,
  },
});
