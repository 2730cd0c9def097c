import { type ComponentType, useLayoutEffect, useRef } from 'react';
import { Text, View } from 'react-native';

import type { Change, FormRow } from './FormRow';
import { FormStyles } from './FormStyles';
import { rowKinds } from './rows/rowKinds';
import type { AnyForm, AnyRow, RowProps } from './rows/RowProps';

type Props<Form> = {
  rows: readonly FormRow<Form>[];
  form: Form;
  /** Missing where rows only show, or open screens that answer elsewhere. */
  onChange?: Change<Form>;
  /** Hears which text box the broker has left. */
  onLeave?: (field: keyof Form & string) => void;
};

/** The rows of a form, drawn from their table. */
export function FormRows<Form extends object>({ rows, form, onChange, onLeave }: Props<Form>) {
  // The rows find the latest form here when they are touched. A new form alone draws none of them again.
  const latest = useRef({ form, onChange, onLeave });
  useLayoutEffect(() => {
    latest.current = { form, onChange, onLeave };
  });
  const calls = {
    readForm: () => latest.current.form as AnyForm,
    change: (part: AnyForm) => latest.current.onChange?.(part as Partial<Form>),
    onLeave: (field: string) => latest.current.onLeave?.(field as keyof Form & string),
  };

  const shown = (rows as readonly AnyRow[]).filter((row) => !row.shown || row.shown(form));
  return (
    <View>
      {shown.map((row, index) => {
        const Row = rowKinds[row.kind] as ComponentType<RowProps<AnyRow['kind']>>;
        return (
          <View key={row.label} style={index > 0 && FormStyles.line}>
            {isRequired(row, form) && <Text style={FormStyles.impTxt}>*</Text>}
            <Row {...calls} row={row} form={form} isLocked={!!row.locked?.(form)} />
          </View>
        );
      })}
    </View>
  );
}

const isRequired = ({ required }: AnyRow, form: AnyForm) =>
  typeof required === 'function' ? required(form) : required;
