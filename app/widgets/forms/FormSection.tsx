/*
 * Stacks an optional heading over its children on one card. The star and the note are part of that
 * heading, so without a title, or with an empty one, neither is drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { FormStyles } from './FormStyles';

type Props = { title?: string; note?: string; isRequired?: boolean; children: ReactNode };

/** One part of a form, on a card of its own. */
export const FormSection = ({ title, note, isRequired, children }: Props) => (
  <View style={FormStyles.section}>
    {!!title && (
      <View>
        {isRequired && <Text style={FormStyles.impTxt}>*</Text>}
        <Text role="heading" style={FormStyles.formTitle}>
          {title}
          {!!note && <Text style={styles.note}>{' ' + note}</Text>}
        </Text>
      </View>
    )}
    {children}
  </View>
);

/**
 * Text nested in the heading inherits its weight of 500, so the note has to set the normal one
 * itself.
 */
const styles = StyleSheet.create({
  note: { fontSize: text.small, fontWeight: 'normal', color: colors.faint },
});
