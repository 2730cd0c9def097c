/*
 * Draws a list from which one option can be picked. The caller holds the chosen value: this
 * component has no state of its own and only compares `value` with each option to colour it. A tap
 * goes through `choose`, which first closes the panel by way of the filter bar's context and then
 * hands value and tab text to `onChange`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, space, text } from '../../../core/theme/theme';
import { ChoiceRows } from '../../lists/ChoiceRows';
import { useFilterBar } from '../bar/filterBarContext';

type Choice<Value> = Readonly<{ value: Value; label: string; icon?: IconName }>;

export type SingleChoiceProps<Value> = {
  dataSource: readonly Choice<Value>[];
  value: Value;
  onChange: (value: Value, label: string) => void;
};

/** `neutral` is the choice that filters nothing: with it the tab shows its title. */
type Props<Value> = SingleChoiceProps<Value> & { neutral?: string };

/** A list of options. A tap chooses one and closes the panel. */
export function SingleChoicePanel<Value extends string>({
  dataSource,
  value,
  neutral,
  onChange,
}: Props<Value>) {
  const { close, room } = useFilterBar();

  async function choose(choice: Choice<Value>) {
    // `onChange` runs only once the closing has finished, so whatever the caller redraws for the
    // new value comes after it.
    await close();
    // An empty label stands for "nothing filtered". With `neutral` "DEFAULT_SORT", picking that
    // value reports '', while another one reports its own label.
    onChange(choice.value, choice.value === neutral ? '' : choice.label);
  }

  // The rows get at most 9.5 × 50 = 475 points, or less if the bar has less room. The half row
  // lets a longer list end in the middle of an option.
  return (
    <ChoiceRows room={Math.min(room, 9.5 * ROW)} rowHeight={ROW}>
      {dataSource.map((choice) => {
        const color = choice.value === value ? colors.active : colors.text;
        return (
          <Pressable
            key={choice.value}
            role="radio"
            accessibilityLabel={choice.label}
            aria-checked={choice.value === value}
            style={styles.row}
            onPress={() => choose(choice)}
          >
            <Text style={[styles.label, { color }]}>{choice.label}</Text>
            {choice.icon && <IconFont name={choice.icon} size={16} color={color} />}
          </Pressable>
        );
      })}
    </ChoiceRows>
  );
}

const ROW = 50;

const styles = StyleSheet.create({
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { fontSize: text.normal },
});
