import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { FormStyles } from '../FormStyles';

type Props = {
  row: { label: string; shownLabel?: string; note?: string };
  /** Puts the label above the control, which then has the whole width. */
  isHigh?: boolean;
  children: ReactNode;
};

/** A row of a form: its label and its control. */
export const RowFrame = ({ row, isHigh, children }: Props) => (
  <View style={isHigh ? FormStyles.fileItem : FormStyles.formItem}>
    <View style={FormStyles.txtBox}>
      <Text style={FormStyles.paramTxt}>
        {(!isHigh && row.shownLabel) || row.label}
        {!!row.note && <Text style={FormStyles.photoText}>{' ' + row.note}</Text>}
      </Text>
    </View>
    {children}
  </View>
);
