/*
 * Shows one follow-up as two rows: its words, then the writer with the time beside him.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../core/theme/theme';
import { formatDate } from '../core/time/dates';
import { joined } from '../core/tool/texts';
import type { AccusedFollow } from '../domain/complaints/complaintRecord';
import type { RoomFollowRecord } from '../domain/houses/roomFollows';

/** A follow-up of a house, with its writer. */
export function FollowLine({ follow }: { follow: AccusedFollow & Partial<RoomFollowRecord> }) {
  // The words fall back from the text to '录音' if there is a recording, and then to '--'. For the
  // time, a ready description wins over formatting `createTime`, and with neither the place stays
  // blank.
  const { followInfo, audioFileUrl, createTime, createTimeDesc } = follow;
  const writer = [follow.createOperatorName, follow.peopleOrgName, follow.peoplePositionName];
  return (
    <View style={styles.block}>
      <Text style={styles.words}>{followInfo || (audioFileUrl ? '录音' : '--')}</Text>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.small, styles.writer]}>
          {joined(writer, '-')}
        </Text>
        <Text style={styles.small}>
          {createTimeDesc || (createTime ? formatDate(createTime, 'yyyy-MM-dd hh:mm') : '')}
        </Text>
      </View>
    </View>
  );
}

/**
 * `writer` takes the width that the time leaves. As it is held to one line, a long name is
 * shortened and the time stays whole.
 */
const styles = StyleSheet.create({
  block: { flex: 1, gap: 6 },
  words: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  line: { flexDirection: 'row', gap: space.small },
  small: { fontSize: text.small, lineHeight: 18, color: '#878C98' },
  writer: { flex: 1 },
});
