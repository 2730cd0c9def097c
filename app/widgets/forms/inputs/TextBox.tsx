import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';

type Props = TextInputProps & {
  value: string;
  maxLength: number;
  /** The number of characters to show, if not that of the text in the box. */
  count?: number;
};

/** A box of several lines that counts its characters. */
export const TextBox = ({ count, ...input }: Props) => (
  <View style={styles.box}>
    <TextInput
      multiline
      placeholderTextColor={colors.faint}
      accessibilityLabel={input.placeholder}
      {...input}
      style={[styles.input, input.style]}
    />
    <Text style={styles.count}>{`${count ?? String(input.value).length}/${input.maxLength}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 12, gap: space.small, borderRadius: radius.medium, backgroundColor: colors.field },
  input: {
    minHeight: 74,
    padding: 0,
    textAlignVertical: 'top',
    fontSize: text.normal,
    lineHeight: 22,
    color: colors.text,
    outlineWidth: 0,
  },
  count: { alignSelf: 'flex-end', fontSize: text.small, color: colors.faint },
});
