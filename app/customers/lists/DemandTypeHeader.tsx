/*
 * Renders the kinds of need side by side as checkboxes, of which several may be ticked. The chosen
 * kinds belong to the parent: a tap works out the new list with `arrayAddAnDel` and hands it up,
 * and the ticks change when it comes back as `value`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { arrayAddAnDel } from '../../core/tool/arrays';
import type { OrderRequirementType } from '../../domain/customers/customers';
import { TickMark } from '../../widgets/buttons/TickMark';
import { type DemandAmounts, demandTypes } from './demandTypes';

/**
 * `onChange` gets the whole new list along with the label of the tapped kind, whatever the tap did
 * to the list. The caller has to drop that label itself when the list is empty.
 */
type Props = {
  amounts?: DemandAmounts;
  value: OrderRequirementType[];
  onChange: (value: OrderRequirementType[], label: string) => void;
};

/** Filters by urgency. It stays while something is chosen, so that the broker can always undo that. */
export function DemandTypeHeader({ amounts, value, onChange }: Props) {
  // An amount of 0 counts like a missing one here. With both at 0 the header vanishes, but with
  // `URGENCY` chosen it stays and shows the 0.
  if (!value.length && !amounts?.urgencyAmount && !amounts?.priorityAmount) return null;
  return (
    <View style={styles.header}>
      {demandTypes.map(({ type, label, amount }) => {
        const isChosen = value.includes(type);
        // The number is a text nested in the label and has no color of its own, so it takes on
        // this one as well.
        const color = isChosen ? colors.active : colors.text;
        return (
          <Pressable
            key={type}
            role="checkbox"
            aria-checked={isChosen}
            accessibilityLabel={label}
            onPress={() => onChange(arrayAddAnDel<OrderRequirementType>(value, type), label)}
            style={styles.half}
          >
            <TickMark isChosen={isChosen} size={14} emptyColor={colors.faint} />
            <Text style={[styles.label, { color }]}>
              {label} <Text style={styles.amount}>{amounts?.[amount] ?? '--'}</Text> 个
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
