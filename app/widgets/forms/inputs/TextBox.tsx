import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { PartOfBox } from '../../../core/typing/PartOfBox';
import { TextEntry, type TextEntryProps, type TextEntryRef } from '../../../core/typing/TextEntry';

type Props = Omit<TextEntryProps, 'ref'> & {
  maxLength: number;
  /** Leaves out of the text what isn't counted. */
  counted?: (shown: string) => string;
};

/** A box of several lines that counts its characters. */
export function TextBox({ counted = (shown) => shown, ...input }: Props) {
  const box = useRef<TextEntryRef>(null);
  return (
    <View style={styles.box}>
      <TextEntry
        ref={box}
        multiline
        // It grows with its text. An iPhone moves the page to the line where he types only if the box stands still.
        scrollEnabled={false}
        placeholderTextColor={colors.faint}
        accessibilityLabel={input.placeholder}
        {...input}
        below={(shown) => {
          const { length } = counted(shown);
          const look = [styles.count, length > input.maxLength && styles.tooLong];
          return (
            <PartOfBox box={box} disabled={input.readOnly} style={styles.end}>
              <Text style={look}>{`${length}/${input.maxLength}`}</Text>
            </PartOfBox>
          );
        }}
        style={[styles.input, input.style]}
      />
    </View>
  );
}

const PADDING = 12;

const styles = StyleSheet.create({
  box: { padding: PADDING, borderRadius: radius.medium, backgroundColor: colors.field },
  input: {
    minHeight: 74,
    padding: 0,
    textAlignVertical: 'top',
    fontSize: text.normal,
    lineHeight: 22,
    color: colors.text,
    outlineWidth: 0,
  },
  // All that is grey below the text.
  end: { marginHorizontal: -PADDING, marginBottom: -PADDING, padding: PADDING, paddingTop: space.small },
  count: { alignSelf: 'flex-end', fontSize: text.small, color: colors.faint },
  tooLong: { color: colors.danger },
});
