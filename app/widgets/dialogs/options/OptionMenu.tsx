/*
 * Draws a button with the label of the chosen option, together with the popover that lists them
 * all. Only whether the list is open is kept here. The choice belongs to the parent: it gets the
 * picked option through `onChange` and has to pass a new `value` back before the label changes.
 * The popover calls `onClose` ahead of `onPress`, so the list has been told to close when the
 * parent hears of the choice.
 */
import { type ComponentProps, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { type Option, OptionPopover } from './OptionPopover';

type Props<Value, Item extends Option<Value>> = Pick<
  ComponentProps<typeof OptionPopover<Value, Item>>,
  'dataSource' | 'position'
> & {
  /**
   * Compared by `===`, so an object has to be the very one in `dataSource`. Without a match the
   * button shows its arrow and no label.
   */
  value: Value;
  onChange: (option: Item) => void;
  /** For screen readers, if the chosen label doesn't say what the menu is for. */
  accessibilityLabel?: string;
  arrowSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** Shows which of a few options is chosen. A tap opens the list of them. */
export function OptionMenu<Value, Item extends Option<Value>>({
  value,
  onChange,
  ...props
}: Props<Value, Item>) {
  const { dataSource, position, accessibilityLabel, arrowSize = 8, style } = props;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        hitSlop={8}
        style={[styles.button, style]}
        onPress={() => setIsOpen(true)}
      >
        <Text style={styles.label}>{dataSource.find((option) => option.value === value)?.label}</Text>
        <IconFont
          name={isOpen ? 'xiala' : 'xiala-down'}
          size={arrowSize}
          color={isOpen ? colors.active : colors.secondary}
        />
      </Pressable>
      <OptionPopover
        visible={isOpen}
        value={value}
        dataSource={dataSource}
        position={position}
        onClose={() => setIsOpen(false)}
        onPress={onChange}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  label: { fontSize: text.normal, color: colors.text },
});
