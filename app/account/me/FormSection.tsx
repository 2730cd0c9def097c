/*
 * Stacks a heading and the given inputs in one box. Star, title and note are parts of a single
 * text, so a long heading wraps as a whole.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';

/**
 * `isRequired` only draws the star and checks nothing. An absent or empty `note` leaves no gap
 * behind the title.
 */
type Props = { title: string; note?: string; isRequired?: boolean; children: ReactNode };

/** One question of a form, on a card of its own. */
export const FormSection = ({ title, note, isRequired, children }: Props) => (
  <View style={styles.card}>
    <Text role="heading" style={styles.title}>
      {isRequired && <Text style={styles.star}>*</Text>}
      {title}
      {!!note && <Text style={styles.note}>{' ' + note}</Text>}
    </Text>
    {children}
  </View>
);

/**
 * Nested texts inherit from the title, so the note has to set its weight back to normal, while the
 * star changes nothing but the colour.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.small,
    padding: space.medium,
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  title: { fontSize: text.medium, fontWeight: '600', color: colors.text },
  star: { color: colors.price },
  note: { fontSize: text.small, fontWeight: 'normal', color: colors.faint },
});
