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

/** A row of a form: its label, its control and what stands at its end. */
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

/** What stands in an empty row. One that is locked invites nobody to fill it in. */
export const promptOf = (placeholder: string, isLocked: boolean | undefined) =>
  isLocked && /^(请|选择|输入)/.test(placeholder) ? '--' : placeholder;

/** What a screen reader calls a row. */
export const nameOf = ({ label, placeholder }: RowFace) => label || placeholder || '';
