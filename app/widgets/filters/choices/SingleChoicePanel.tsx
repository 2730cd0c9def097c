import { useState } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space, text } from '../../../core/theme/theme';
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
  const { close } = useFilterBar();
  const [maxHeight, setMaxHeight] = useState(9.5 * ROW);

  /** If not all rows fit, the last one is cut in half, to show that there are more. */
  function cutRow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const rows = layout.height / ROW;
    if (rows > 1 && rows < dataSource.length) setMaxHeight((Math.floor(rows - 0.5) + 0.5) * ROW);
  }

  async function choose(choice: Choice<Value>) {
    await close();
    onChange(choice.value, choice.value === neutral ? '' : choice.label);
  }

  return (
    <ScrollView style={{ maxHeight }} onLayout={cutRow}>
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
