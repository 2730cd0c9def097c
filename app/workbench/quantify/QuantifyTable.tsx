/*
 * Draws the report as a table with one row for each measure and one column for each kind of
 * figure. The column heads and the failure notice stand outside the scrolling part and stay in
 * sight. What appears depends on two props, the report and the failure, and both the notice and
 * the status view call the same reload.
 */
import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { systemAlert } from '../../core/native/alert';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { figures, measures, type QuantifyReportRecord } from '../../domain/workbench/quantify';
import { StatusView } from '../../widgets/page/status/StatusView';

/**
 * Both can be set at once: then the report is from an earlier request.
 */
type Props = {
  report?: QuantifyReportRecord;
  /** Why the figures on screen are older than the requested ones. Empty if they aren't. */
  failure: string;
  reload: () => void;
  ref: Ref<React.ComponentRef<typeof ScrollView>>;
};

/**
 * Without a report the status view takes the place of the rows and gets the failure, if any. With
 * a report and a failure the old figures stay, but greyed and under a notice that loads again on a
 * tap. A figure is looked up under the measure's field joined with the column's suffix; null or a
 * missing field gives '-', while 0 is shown as 0.
 */
export const QuantifyTable = ({ report, failure, reload, ref }: Props) => (
  <View style={styles.table}>
    <View style={styles.row}>
      {['指标', ...figures.map(({ label }) => label)].map((label) => (
        <Text key={label} style={[styles.cell, styles.head]}>
          {label}
        </Text>
      ))}
    </View>
    {!!report && !!failure && (
      <Pressable role="button" onPress={reload} style={styles.notice}>
        <Text style={styles.noticeText}>加载失败，以下为上次查询的数据，点击重试</Text>
      </Pressable>
    )}
    <ScrollView ref={ref} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {!report && <StatusView status={failure} onRetry={reload} />}
      {!!report &&
        measures.map((measure, index) => (
          <View key={measure.field} style={[styles.row, index % 2 > 0 && styles.shaded]}>
            <View style={[styles.cell, styles.measure]}>
              <Text style={styles.label}>{measure.label}</Text>
              {'explanation' in measure && <Explanation of={measure} />}
            </View>
            {figures.map(({ suffix }) => (
              <Text key={suffix} style={[styles.cell, styles.figure, !!failure && styles.old]}>
                {report[`${measure.field}${suffix}`] ?? '-'}
              </Text>
            ))}
          </View>
        ))}
      <Text style={styles.footnote}>* 当天数据在次日1:00更新</Text>
    </ScrollView>
  </View>
);

/**
 * Only for measures that have an explanation. The icon is just 13 wide, so hitSlop widens the area
 * that takes the tap.
 */
const Explanation = ({ of: { label, explanation } }: { of: { label: string; explanation: string } }) => (
  <Pressable
    role="button"
    accessibilityLabel={label + '说明'}
    hitSlop={12}
    onPress={() => void systemAlert('', explanation, [{ text: '关闭' }])}
  >
    <IconFont name="tishi" size={13} color={colors.faint} />
  </Pressable>
);

/**
 * A cell takes a quarter of the width, which leaves room for the measure and three figures; a
 * further column needs a smaller share. `content` grows to the full height, so that a status view
 * has the space even without rows. `old` is applied after `figure`, and so its colour wins.
 */
const styles = StyleSheet.create({
  table: {
    flex: 1,
    marginHorizontal: space.medium,
    overflow: 'hidden',
    borderTopLeftRadius: radius.medium,
    borderTopRightRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  content: { flexGrow: 1 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  shaded: { backgroundColor: '#F8F9FB' },
  cell: { width: '25%', textAlign: 'center' },
  head: { fontSize: text.normal, fontWeight: 'bold', color: colors.text },
  measure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.tiny },
  label: { fontSize: text.normal, color: colors.text },
  figure: { fontSize: text.normal, color: colors.text },
  old: { color: colors.faint },
  notice: { padding: space.small, backgroundColor: '#FFF3EF' },
  noticeText: { fontSize: text.small, textAlign: 'center', color: colors.price },
  footnote: { padding: space.medium, fontSize: text.small, color: colors.faint },
});
