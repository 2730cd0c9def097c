/*
 * Draws a bold title with smaller lines of text below it, on the card of a `FormSection` that gets
 * no title itself and so leaves out its heading.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { FormSection } from './FormSection';

/** Shows at the top of a form what it is about. */
export const FormSummary = ({ title, lines }: { title: string; lines: string[] }) => (
  <FormSection>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {lines.map((line, index) => (
      <Text key={index} style={[styles.line, index === lines.length - 1 && styles.last]}>
        {line}
      </Text>
    ))}
  </FormSection>
);

/**
 * Only the last line gets `last`, so with empty `lines` these styles add no space below the title.
 */
const styles = StyleSheet.create({
  title: { paddingTop: space.medium, fontSize: text.large, fontWeight: 'bold', color: colors.text },
  line: { paddingTop: space.small, fontSize: text.normal, color: colors.muted },
  last: { paddingBottom: space.medium },
});
