/*
 * Puts a text entry between an icon and a cross that empties it. The caller owns the text: typing
 * and the cross both report through `onChangeText`, and the cross shows only while `value` isn't
 * empty. The caller's props follow the defaults and can override them, such as `autoFocus`, but
 * `style` comes last and stays fixed.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { passedByTab } from '../../core/native/mouse-and-keys/passedByTab';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { keepingFocus } from '../../core/typing/keepingFocus';
import { TextEntry, type TextEntryProps } from '../../core/typing/TextEntry';

type Props = TextEntryProps & {
  /** In place of the magnifier. */
  before?: ReactNode;
  /** Runs after a tap on the cross has emptied the box. */
  onClear?: () => void;
};

export const SearchBox = ({ before, onClear, ...props }: Props) => (
  <View style={styles.box}>
    {before ?? <IconFont name="chaxun" size={16} color={colors.faint} />}
    <TextEntry
      autoFocus
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      accessibilityLabel={props.placeholder}
      placeholderTextColor={colors.faint}
      {...props}
      style={styles.input}
    />
    {!!props.value && (
      <Pressable
        role="button"
        accessibilityLabel="清空输入"
        hitSlop={10}
        {...passedByTab}
        {...keepingFocus}
        onPress={() => {
          // Goes the same way as typed text, so a caller needs no extra handler to notice an
          // emptied box. `onClear` is for what should happen only after the cross.
          props.onChangeText?.('');
          onClear?.();
        }}
      >
        <IconFont name="chanchutupian" size={16} color={colors.faint} />
      </Pressable>
    )}
  </View>
);

/**
 * `minWidth: 0` lets the entry shrink within the row, so a long text doesn't push out the cross.
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  box: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    borderRadius: 18,
    backgroundColor: colors.field,
  },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: text.normal, color: colors.text },
});
