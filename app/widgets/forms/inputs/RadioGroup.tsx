import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { emitNamed } from '../../../core/events';
import { colors, text } from '../../../core/theme/theme';
import type { EnumItem } from '../../../domain/enumItems';
import type { ChoicePath } from '../../../domain/replies/replies';
import { useChoices } from '../../pickers/useChoices';
import { RadioOption } from './RadioOption';

type Props<Id> = {
  data?: readonly EnumItem<Id>[];
  /** Loads the options from this path, in place of `data`. */
  url?: ChoicePath;
  selected?: Id | null;
  /** Added to the chosen option, so that one listener can serve several groups. */
  type?: string;
  /** Also sends the chosen option as an event of this name. Two open forms need two names. */
  eventName?: string;
  /** Called for every tap, also for one on the chosen option. */
  onChange?: (option: EnumItem<Id> & { type?: string }) => void;
  disabled?: boolean;
  directionEnum?: 'row' | 'column';
  textStyle?: StyleProp<TextStyle>;
  /** For screen readers: the question that is answered. */
  accessibilityLabel?: string;
};

/** A few options of which one can be chosen. */
export function RadioGroup<Id extends EnumItem['id']>({ data, url, selected, ...props }: Props<Id>) {
  const { type, eventName, onChange, disabled, directionEnum = 'row', textStyle, accessibilityLabel } = props;
  const { items = [], isLoading, retry } = useChoices({ data: url ? data : (data ?? []), url });

  function choose(option: EnumItem<Id>) {
    const choice = type ? { ...option, type } : option;
    if (eventName) emitNamed(eventName, choice);
    onChange?.(choice);
  }

  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={directionEnum === 'row' && styles.row}
    >
      {(items as readonly EnumItem<Id>[]).map((option) => (
        <RadioOption
          key={String(option.id)}
          label={option.name}
          isChosen={option.id === selected}
          disabled={disabled || option.disabled}
          textStyle={textStyle}
          onPress={() => choose(option)}
        />
      ))}
      {!!url && !items.length && !isLoading && (
        <Text role="button" style={styles.retry} onPress={retry}>
          加载失败，点击重试
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
  retry: { fontSize: text.normal, lineHeight: 44, color: colors.active },
});
