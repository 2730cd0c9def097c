import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { FormStyles } from '../../FormStyles';

export type RowFace = {
  label?: string;
  shownLabel?: string;
  note?: string;
  placeholder?: string;
  end?: ReactNode;
};

type Props = {
  row: RowFace;
  /** Puts the label above the control, which then has the whole width. */
  isHigh?: boolean;
  children: ReactNode;
};

/** Lays out a row: its label, its control and what is drawn at its end. */
export const RowFrame = ({ row, isHigh, children }: Props) => (
  <View style={isHigh ? FormStyles.fileItem : FormStyles.formItem}>
    <RowLabel row={row} isHigh={isHigh} />
    {children}
    {row.end}
  </View>
);

export const RowLabel = ({ row, isHigh }: Pick<Props, 'row' | 'isHigh'>) =>
  (!!row.label || !isHigh) && (
    <View style={[FormStyles.txtBox, !isHigh && FormStyles.besideValue]}>
      <Text style={FormStyles.paramTxt}>
        {(!isHigh && row.shownLabel) || row.label}
        {!!row.note && <Text style={FormStyles.photoText}>{' ' + row.note}</Text>}
      </Text>
    </View>
  );

/** The placeholder of an empty row. A locked one shows "--" instead of asking for a value. */
export const promptOf = (placeholder: string, isLocked: boolean | undefined) =>
  isLocked && /^(请|选择|输入)/.test(placeholder) ? '--' : placeholder;

/** The name of a row for screen readers. */
export const nameOf = ({ label, placeholder }: RowFace) => label || placeholder || '';
