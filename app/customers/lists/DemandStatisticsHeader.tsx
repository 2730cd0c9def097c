/*
 * Renders one row per kind of need, each with its number of customers and a tick. The rows are
 * returned as a bare array without a view around them, so the parent decides where they stand.
 * Nothing is stored here: the chosen kind comes in as `value`, and a tap reports the next one
 * through `onChange`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import type { OrderRequirementType } from '../../domain/customers/customers';
import { TickMark } from '../../widgets/buttons/TickMark';
import { type DemandAmounts, demandTypes } from './demandTypes';

/**
 * At most one kind is chosen at a time, and undefined means none. Without `amounts` only a chosen
 * kind keeps its row, with -- in place of the number.
 */
type Props = {
  amounts?: DemandAmounts;
  value?: OrderRequirementType;
  onChange: (value?: OrderRequirementType) => void;
};

/** Filters by urgency, with a row for each kind that has customers or is chosen. */
export const DemandStatisticsHeader = ({ amounts, value, onChange }: Props) =>
  demandTypes
    .filter(({ type, amount }) => type === value || amounts?.[amount])
    .map(({ type, label, amount }) => {
      // Tapping the chosen row reports undefined, which lifts the filter, while tapping another
      // row replaces the choice. A chosen kind with 0 customers still shows its 0, because `??`
      // steps in only for a missing number.
      const isChosen = type === value;
      return (
        <Pressable
          key={type}
          role="checkbox"
          aria-checked={isChosen}
          accessibilityLabel={label}
          onPress={() => onChange(isChosen ? undefined : type)}
          style={styles.row}
        >
          <Text style={styles.label}>
            {label} <Text style={styles.amount}>{amounts?.[amount] ?? '--'}</Text> 个
          </Text>
          <View style={styles.choice}>
            <Text style={styles.only}>只看该类客户</Text>
            <TickMark isChosen={isChosen} color={colors.accent} />
          </View>
        </Pressable>
      );
    });

const styles = StyleSheet.create({
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    backgroundColor: '#FAFAFA',
  },
  label: { fontSize: text.normal, color: colors.text },
  amount: { fontSize: 19, fontWeight: 'bold' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  only: { fontSize: text.normal, color: colors.muted },
});
