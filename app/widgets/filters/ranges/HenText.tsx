import { StyleSheet, Text, type TextProps } from 'react-native';

import { colors, text } from '../../../core/theme/theme';

/** A short text between or after two boxes. An empty one keeps its width, so that rows stay aligned. */
export const HenText = ({ style, ...others }: TextProps) => (
  <Text numberOfLines={1} {...others} style={[styles.text, style]} />
);

const styles = StyleSheet.create({
  text: { minWidth: 30, lineHeight: 30, fontSize: text.normal, textAlign: 'center', color: colors.text },
});
