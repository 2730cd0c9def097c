import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { FormStyles } from '../FormStyles';
import { useFaultPlace } from '../rows/faultPlace';

type Props = {
  title?: string;
  note?: string;
  /** A longer text below the title. */
  remark?: string;
  isRequired?: boolean;
  /** The field that is filled in here, if no row names it. The page scrolls here if a check of it fails. */
  field?: string;
  /** Shown to the right of the title. */
  right?: ReactNode;
  children: ReactNode;
};

/** A section of a form, on a white card. */
export const FormSection = ({ title, note, remark, isRequired, field, right, children }: Props) => (
  <View ref={useFaultPlace({ field })} style={FormStyles.section}>
    {!!title && (
      <View>
        {isRequired && <Text style={FormStyles.impTxt}>*</Text>}
        <Text role="heading" style={FormStyles.formTitle}>
          {title}
          {!!note && <Text style={styles.note}>{' ' + note}</Text>}
        </Text>
        {!!right && <View style={styles.right}>{right}</View>}
        {!!remark && <Text style={styles.remark}>{remark}</Text>}
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  right: { position: 'absolute', right: 0, bottom: 0 },
  remark: { paddingTop: space.tiny, fontSize: text.small, color: colors.faint },
  note: { fontSize: text.small, fontWeight: 'normal', color: colors.faint },
});
