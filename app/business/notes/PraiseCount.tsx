/*
 * Shows a thumb and a number in brackets, for display only: the press belongs to the button around
 * it. A note without an amount shows (0).
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';

/** How many brokers have praised a note. Coloured if the signed-in one has. */
export function PraiseCount({ note }: { note: RoomNoteRecord }) {
  // Depends on the broker's own praise, not on the amount, so a note that others praised stays
  // faint.
  const color = note.roomNoteCommentTypeEnum === 'PRAISE' ? colors.accent : colors.faint;
  return (
    <View style={styles.count}>
      <IconFont name="dianzan" size={16} color={color} />
      <Text style={[styles.text, { color }]}>{`(${note.praiseAmount ?? 0})`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { fontSize: text.normal },
});
