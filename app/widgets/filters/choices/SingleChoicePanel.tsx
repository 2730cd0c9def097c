import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, space, text } from '../../../core/theme/theme';
import { useFilterBar } from '../bar/filterBarContext';

type Choice<Value> = Readonly<{ value: Value; label: string; icon?: IconName }>;

export type SingleChoiceProps<Value> = {
  dataSource: readonly Choice<Value>[];
  value: Value;
  onChange: (value: Value, label: string) => void;
};

/** `neutral` is the choice that narrows nothing: with it the tab shows its title again. */
type Props<Value> = SingleChoiceProps<Value> & { neutral?: string };

/** A list from which one entry is chosen. A tap confirms it. */
export function SingleChoicePanel<Value extends string>({
  dataSource,
  value,
  neutral,
  onChange,
}: Props<Value>) {
  const { close } = useFilterBar();

  async function choose(choice: Choice<Value>) {
    await close();
    onChange(choice.value, choice.value === neutral ? '' : choice.label);
  }

  return (
    <ScrollView style={styles.list}>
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 450 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { fontSize: text.normal },
});
