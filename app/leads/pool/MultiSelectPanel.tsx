import { ScrollView, StyleSheet } from 'react-native';

import type { PoolFilterOption } from '../../domain/leads/poolLeads';
import { useFilterBar } from '../../widgets/filters/bar/filterBarContext';
import { OptionRow } from '../../widgets/filters/choices/OptionRow';
import { choose, labelOf } from './poolFilter';

type Props<Value extends string> = {
  data: readonly (PoolFilterOption & { value: Value })[];
  /** How many leads each entry has, once that is known. */
  counts?: Record<string, number> | null;
  value: Value[];
  onChange: (value: Value[], label: string) => void;
  /** Hears what was chosen, not what was taken back. */
  onSelect: (option: PoolFilterOption) => void;
};

/** A list of which any number can be chosen. Each tap counts at once, and the panel stays open for the next. */
export function MultiSelectPanel<Value extends string>({
  data,
  counts,
  value,
  onChange,
  onSelect,
}: Props<Value>) {
  const { close } = useFilterBar();

  function press(option: (typeof data)[number]) {
    const next = choose(value, option.value);
    onChange(next, labelOf(data, next));
    if (next.includes(option.value)) onSelect(option);
    if (!option.value) void close();
  }

  return (
    <ScrollView style={styles.list}>
      {data.map((option) => {
        const count = option.countText && counts?.[option.countText];
        // Here a count of 0 is worth knowing.
        const label = typeof count === 'number' ? `${option.label} (${count})` : option.label;
        return (
          <OptionRow
            key={option.value}
            item={{ value: option.value, label }}
            multiple
            selectList={value}
            onPress={() => press(option)}
          />
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { maxHeight: 450 } });
