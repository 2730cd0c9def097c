import { isFigure } from '../../core/tool/numbers';
import type { PoolFilterOption } from '../../domain/leads/poolLeads';
import { useFilterBar } from '../../widgets/filters/bar/filterBarContext';
import { OPTION_HEIGHT, OptionRow } from '../../widgets/filters/choices/OptionRow';
import { ChoiceRows } from '../../widgets/lists/ChoiceRows';
import { choose, labelOf } from './poolFilter';

type Props<Value extends string> = {
  data: readonly (PoolFilterOption & { value: Value })[];
  /** The number of leads by `countText`, once it is loaded. */
  counts?: Record<string, number> | null;
  value: Value[];
  onChange: (value: Value[], label: string) => void;
  /** Runs only when an entry is chosen, not when it is taken back. */
  onSelect: (option: PoolFilterOption) => void;
};

/** A list with any number of choices. Each tap applies at once, and the panel stays open. */
export function MultiSelectPanel<Value extends string>({
  data,
  counts,
  value,
  onChange,
  onSelect,
}: Props<Value>) {
  const { close, room } = useFilterBar();

  function press(option: (typeof data)[number]) {
    const next = choose(value, option.value);
    onChange(next, labelOf(data, next));
    if (next.includes(option.value)) onSelect(option);
    if (!option.value) void close();
  }

  return (
    <ChoiceRows room={Math.min(room, 450)} rowHeight={OPTION_HEIGHT}>
      {data.map((option) => {
        const count = option.countText && counts?.[option.countText];
        // Shows a 0, too.
        const label = isFigure(count) ? `${option.label} (${count})` : option.label;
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
    </ChoiceRows>
  );
}
