/*
 * Lays out the head of a note: the photo on the left, and beside it a line with the name and a
 * line with the time. The note's own fields decide which labels appear, while the two flags only
 * change the look and which text follows the name.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { formatDate } from '../../core/time/dates';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { Avatar } from '../../widgets/media/Avatar';
import { MineBadge } from './MineBadge';

type Props = {
  /**
   * Without an `updateTime` the time is left out. The `!!` before it matters: a bare 0 would be
   * rendered outside a `Text`, which React Native doesn't allow.
   */
  note: RoomNoteRecord;
  /** Gives the author a coloured background. */
  isBand?: boolean;
  /** Shows his position instead of his team. */
  hasPosition?: boolean;
};

/** The author of a note, and when he last changed it. */
export const NoteAuthor = ({ note, isBand, hasPosition }: Props) => (
  <View style={[styles.author, isBand && styles.band]}>
    <Avatar url={note.operatorPhotoUrl} size={40} />
    <View style={styles.facts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.name, isBand && styles.bold]}>
          {note.operatorName}
        </Text>
        <Text numberOfLines={1} style={styles.team}>
          {hasPosition ? note.operatorJobsName : note.operatorOrgName}
        </Text>
        {note.itself && <MineBadge />}
      </View>
      <View style={styles.line}>
        {!!note.updateTime && (
          <Text style={styles.time}>{formatDate(note.updateTime, 'yyyy-MM-dd hh:mm')}</Text>
        )}
        {note.overtime && <Text style={styles.old}>超过90天</Text>}
      </View>
    </View>
  </View>
);

/**
 * `band` comes after `author` in the style array, so its bottom padding replaces the 10 there.
 * `facts` takes the width that the photo leaves, and the 60% of `name` is measured on the line
 * inside it.
 */
const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: space.medium, paddingBottom: 10 },
  band: { paddingBottom: space.medium, backgroundColor: '#F2F6FE' },
  facts: { flex: 1, gap: space.tiny },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // If there isn't room for both, the team is cut before the name.
  name: { maxWidth: '60%', fontSize: text.medium, color: colors.text },
  bold: { fontWeight: 'bold' },
  team: { flexShrink: 1, fontSize: text.small, color: colors.muted },
  time: { fontSize: text.small, color: colors.faint },
  old: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 10,
    lineHeight: 15,
    color: colors.muted,
    backgroundColor: '#EFF2FA',
  },
});
