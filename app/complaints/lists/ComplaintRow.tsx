/*
 * Draws one complaint as a row that can be tapped, with its reason and date above and the given
 * lines and the status below. The caller chooses the lines and what a tap does, so the row serves
 * both sides of the list.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { formatDate } from '../../core/time/dates';
import type { ComplaintRecord } from '../../domain/complaints/complaintRecord';
import { StatusTag } from '../StatusTag';

type Props = {
  complaint: ComplaintRecord;
  /**
   * The labels serve as React keys, so no two lines of one complaint may share a label. They
   * already end in a colon, and the row just puts the value behind them.
   */
  lines: { label: string; value: string }[];
  onPress: () => void;
};

export function ComplaintRow({ complaint, lines, onPress }: Props) {
  const { complaintReasonEnumDesc, createTime, complaintStatusEnum } = complaint;
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.reason}>
          {complaintReasonEnumDesc}
        </Text>
        <Text style={styles.time}>
          {'投诉时间：' + (createTime ? formatDate(createTime, 'yyyy-MM-dd') : '--')}
        </Text>
      </View>
      <View style={styles.foot}>
        <View style={styles.lines}>
          {lines.map(({ label, value }) => (
            <Text key={label} numberOfLines={1} style={styles.line}>
              {label + value}
            </Text>
          ))}
        </View>
        <StatusTag on="list" status={complaintStatusEnum} />
      </View>
    </Pressable>
  );
}

/**
 * The reason takes the space that is left and is cut off when too long, so the date stays whole.
 * The foot aligns to its end, which keeps the status level with the last line.
 */
const styles = StyleSheet.create({
  row: {
    gap: space.small,
    marginHorizontal: space.medium,
    paddingVertical: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  reason: { flex: 1, fontSize: 16, color: colors.text },
  time: { fontSize: 11, color: colors.faint },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: space.small },
  lines: { flex: 1, gap: 6 },
  line: { fontSize: text.small, color: colors.text },
});
