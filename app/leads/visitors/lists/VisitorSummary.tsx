/*
 * Shows four figures about visitors for a period, and opens the dialog that changes it. The
 * figures and the text of the period come from the parent. A confirmed period goes up through
 * onPeriod and comes back as new props, so the only state here is whether the dialog is open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import type { VisitorDataCounts } from '../../../domain/leads/visitors';
import type { VisitorPeriod } from './visitorPeriod';
import { VisitorPeriodDialog } from './VisitorPeriodDialog';

/**
 * Pairs of a field in the counts and its label, in the order shown. The const assertion keeps the
 * names literal, so that they can index the counts.
 */
const figures = [
  ['visitCard', '查看名片'],
  ['shareCard', '分享名片'],
  ['visitRoom', '查看房源'],
  ['shareRoom', '房源被分享'],
] as const;

type Props = {
  /** The period of the figures. */
  timeText: string;
  /**
   * Null and undefined both show a dash for every figure.
   */
  counts: VisitorDataCounts | null | undefined;
  onPeriod: (period: VisitorPeriod) => void;
};

/**
 * Counts with visitCard 5 and nothing else show 5, 0, 0, 0.
 */
export function VisitorSummary({ timeText, counts, onPeriod }: Props) {
  // Controls only the visibility. The dialog itself stays mounted, which is why it can keep the
  // days picked before.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          访客数据概况
        </Text>
        <Pressable role="button" hitSlop={8} onPress={() => setIsOpen(true)} style={styles.period}>
          <Text style={styles.periodText}>{timeText}</Text>
          <IconFont name="rili" size={14} color={colors.active} />
        </Pressable>
      </View>
      <View style={styles.figures}>
        {figures.map(([name, label]) => (
          <View key={name} style={styles.figure}>
            {/* Not 0 while the figures are loading. */}
            <Text style={styles.count}>{counts ? counts[name] || 0 : '-'}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
      <VisitorPeriodDialog visible={isOpen} onClose={() => setIsOpen(false)} onConfirm={onPeriod} />
    </View>
  );
}

/**
 * The figures share the width equally, however long their labels are.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.medium,
    margin: space.medium,
    marginBottom: 10,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: text.medium, fontWeight: '600', color: colors.text },
  period: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  periodText: { fontSize: text.small, color: colors.muted },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  count: { fontSize: text.title, fontWeight: '600', color: colors.text },
  label: { fontSize: text.small, color: colors.muted },
});
