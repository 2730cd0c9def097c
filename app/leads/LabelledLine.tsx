/*
 * Puts a muted label in front of its content. JSX that mixes text and expressions arrives as an
 * array and not as a string, so the caller has to wrap it in a `Text` himself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../core/theme/theme';

type Props = { label: string; children: ReactNode };

/** A text gets the usual style, anything else is drawn as it is. */
export const LabelledLine = ({ label, children }: Props) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    {typeof children === 'string' ? <Text style={styles.value}>{children}</Text> : children}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.muted },
  value: { flex: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
