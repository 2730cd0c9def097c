/*
 * Draws a small outlined label of one line, or nothing if the text is empty or missing. Without
 * `border` the outline takes the background's color, and without that the text's.
 */
import { StyleSheet, Text } from 'react-native';

type Props = { text: string | null | undefined; color: string; background?: string; border?: string };

export const Chip = ({ text, color, background, border }: Props) =>
  !!text && (
    <Text
      numberOfLines={1}
      style={[
        styles.chip,
        { color, backgroundColor: background, borderColor: border ?? background ?? color },
      ]}
    >
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 15,
  },
});
