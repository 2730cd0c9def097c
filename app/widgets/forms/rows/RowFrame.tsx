import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { FormStyles } from '../FormStyles';

type Props = {
  row: { label: string; required?: boolean; note?: string };
  /** Puts the label above the control, which then has the whole width. */
  isHigh?: boolean;
  children: ReactNode;
};

/** A row of a form: the mark of a required one, its label and its control. */
export const RowFrame = ({ row: { label, required, note }, isHigh, children }: Props) => (
  <View style={isHigh ? FormStyles.fileItem : FormStyles.formItem}>
    <View style={FormStyles.txtBox}>
      {required && <Text style={FormStyles.impTxt}>*</Text>}
      <Text style={FormStyles.paramTxt}>
        {isHigh ? label : spread(label)}
        {!!note && <Text style={FormStyles.photoText}>{' ' + note}</Text>}
      </Text>
    </View>
    {children}
  </View>
);

/** Labels of two and three characters take the width of four. */
function spread(label: string) {
  const blank = { 2: '\u2003\u2003', 3: '\u2002' }[label.length];
  return blank ? [...label].join(blank) : label;
}
