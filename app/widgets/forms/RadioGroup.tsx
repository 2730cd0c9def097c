/*
 * Draws one option for each entry of `data` and keeps no choice itself: a tap hands the whole
 * entry to `onChange`, and the mark moves only when the parent passes another `selected`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import type { EnumItem } from '../../domain/enumItems';
import { RadioOption } from './RadioOption';

type Props<Id> = {
  data: readonly EnumItem<Id>[];
  /**
   * Compared by `===`, so 1 doesn't match '1'. An id that no entry has leaves all unmarked.
   */
  selected?: Id | null;
  /** Hears every tap, also one on the chosen option. */
  onChange: (option: EnumItem<Id>) => void;
  /**
   * Locks the whole group; an entry's own `disabled` locks just that one.
   */
  disabled?: boolean;
  directionEnum?: 'row' | 'column';
  textStyle?: StyleProp<TextStyle>;
  /** The question. */
  accessibilityLabel?: string;
};

/** A few options of which one holds. */
export const RadioGroup = <Id extends EnumItem['id']>({
  data,
  selected,
  onChange,
  disabled,
  directionEnum = 'row',
  textStyle,
  accessibilityLabel,
}: Props<Id>) => (
  <View
    role="radiogroup"
    accessibilityLabel={accessibilityLabel}
    style={directionEnum === 'row' && styles.row}
  >
    {data.map((option) => (
      <RadioOption
        key={String(option.id)}
        label={option.name}
        isChosen={option.id === selected}
        disabled={disabled || option.disabled}
        textStyle={textStyle}
        onPress={() => onChange(option)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
});
