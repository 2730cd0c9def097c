/*
 * Draws a rounded field with an icon and a text input that takes the focus at once. The props of
 * the caller come after the defaults and can replace them, except for `style`, which is set last.
 */
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';

/** The text box of a keyword search. */
export const SearchBox = (props: TextInputProps) => (
  <View style={styles.box}>
    <IconFont name="chaxun" size={16} color={colors.faint} />
    <TextInput
      autoFocus
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      accessibilityLabel={props.placeholder}
      placeholderTextColor={colors.faint}
      {...props}
      style={styles.input}
    />
  </View>
);

/**
 * The radius is half the height, which makes the ends round. Zero padding removes the inner space
 * that Android gives a text input.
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
  input: { flex: 1, height: '100%', padding: 0, fontSize: text.normal, color: colors.text },
});
