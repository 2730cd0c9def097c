/*
 * Shows the audit state of a note as a coloured word, or nothing if the note has no state.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import type { RoomNoteStatus } from '../../domain/notes/roomNotes';

/**
 * `satisfies` makes the type check fail if a status has no entry here, so the lookup below needs
 * no fallback.
 */
const looks = {
  PASS: { name: '已通过', color: colors.active },
  REJECT: { name: '未通过', color: colors.danger },
  TO_AUDIT: { name: '待审核', color: '#26C636' },
} satisfies Record<RoomNoteStatus, object>;

export function NoteStatusBadge({ roomNoteStatusEnum }: { roomNoteStatusEnum?: RoomNoteStatus | null }) {
  if (!roomNoteStatusEnum) return null;
  const { name, color } = looks[roomNoteStatusEnum];
  return <Text style={[styles.badge, { color }]}>{name}</Text>;
}

const styles = StyleSheet.create({ badge: { fontSize: text.small } });
