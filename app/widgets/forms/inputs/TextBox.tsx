import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { TextEntry, type TextEntryProps } from '../../../core/typing/TextEntry';

type Props = TextEntryProps & {
  maxLength: number;
  /** Leaves out of the text what isn't counted. */
  counted?: (shown: string) => string;
};

/** A box of several lines that counts its characters. */
export const TextBox = ({ counted = (shown) => shown, ...input }: Props) => (
  <View style={styles.box}>
    <TextEntry
      multiline
      // It grows with its text. An iPhone moves the page to the line where he types only if the box stands still.
      scrollEnabled={false}
      placeholderTextColor={colors.faint}
      accessibilityLabel={input.placeholder}
      {...input}
      below={(shown) => {
        const { length } = counted(shown);
        const isTooLong = length > input.maxLength;
        return (
          <Text style={[styles.count, isTooLong && styles.tooLong]}>{`${length}/${input.maxLength}`}</Text>
        );
      }}
      style={[styles.input, input.style]}
    />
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
  tooLong: { color: colors.danger },
});
