import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';
import { arrayAddAnDel } from '../../core/tool/arrays';
import type { OrderRequirementType } from '../../domain/customers/customers';

const types = [
  { type: 'URGENCY', label: '紧急需求', amount: 'urgencyAmount' },
  { type: 'PRIORITY', label: '优先需求', amount: 'priorityAmount' },
] as const;

type Props = {
  /** How many of the list's customers are in need of either kind; unknown until the server has said so. */
  amounts?: { urgencyAmount: number; priorityAmount: number };
  value: OrderRequirementType[];
  /** Only one can be chosen at a time. */
  single?: boolean;
  onChange: (value: OrderRequirementType[], label: string) => void;
};

/** Narrows a list to the customers who are in a hurry. A choice can always be taken back. */
export function DemandTypeHeader({ amounts, value, single, onChange }: Props) {
  if (!value.length && !amounts?.urgencyAmount && !amounts?.priorityAmount) return null;
  return (
    <View style={styles.header}>
      {types.map(({ type, label, amount }) => {
        const isChosen = value.includes(type);
        const color = isChosen ? colors.active : colors.text;
        return (
          <Pressable
            key={type}
            role="checkbox"
            aria-checked={isChosen}
            accessibilityLabel={label}
            onPress={() =>
              onChange(
                single ? (isChosen ? [] : [type]) : arrayAddAnDel<OrderRequirementType>(value, type),
                label,
              )
            }
            style={styles.half}
          >
            <IconFont
              name={isChosen ? 'xuanzhong' : 'weixuanzhong'}
              size={14}
              color={isChosen ? color : colors.faint}
            />
            <Text style={[styles.label, { color }]}>
              {label} <Text style={styles.amount}>{amounts?.[amount] ?? 0}</Text> 个
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 40, flexDirection: 'row', marginBottom: 8, backgroundColor: colors.surface },
  half: { flex: 1, flexDirection: 'row', gap: 6, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: text.normal },
  amount: { fontSize: 19, fontWeight: 'bold' },
});
