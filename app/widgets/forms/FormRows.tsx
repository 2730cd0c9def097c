import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import type { Change, FormRow } from './FormRow';
import { FormStyles } from './FormStyles';
import { useFaultPlace } from './rows/faultPlace';
import { FormLine } from './rows/FormLine';
import { createLatestForm, type LatestForm } from './rows/latestForm';
import { keyOf, lookOf } from './rows/lookOf';
import type { AnyForm, AnyRow, RowProps } from './rows/RowProps';

type Props<Form> = {
  rows: readonly FormRow<Form>[];
  form: Form;
  /** Not needed if the rows only show values, or open screens that save themselves. */
  onChange?: Change<Form>;
  /** Called with the field of a text box that has lost the focus. */
  onLeave?: (field: keyof Form & string) => void;
};

/** Draws the rows of a form from their table. The table may be made anew at each drawing. */
export const FormRows = <Form extends object>(props: Props<Form>) => (
  // Below, the types of all forms are the same.
  <AnyRows {...(props as unknown as AnyProps)} />
);

type AnyProps = {
  rows: readonly AnyRow[];
  form: AnyForm;
  onChange?: Change<AnyForm>;
  onLeave?: (field: string) => void;
};

function AnyRows({ rows, form, onChange, onLeave }: AnyProps) {
  // Two rows may have the same key if only one of them shows at a time.
  const shown = rows.filter(
    (row) => (!row.shown || row.shown(form)) && (row.kind !== 'each' || !!form[row.field]?.length),
  );
  const current = { rows: shown, form, onChange, onLeave };
  // Filled at once, because a text box may get and lose the focus before the first effects run.
  const [latest] = useState(() => createLatestForm(current));
  useLayoutEffect(() => latest.update(current));

  return (
    <View>
      {shown.map((row, index) =>
        row.kind === 'each' ? (
          <EntryRows key={keyOf(row)} row={row} form={form} isFirst={!index} latest={latest} />
        ) : (
          <FormLine
            key={keyOf(row)}
            id={keyOf(row)}
            look={lookOf(row, form, latest.change)}
            isFirst={!index}
            latest={latest}
          />
        ),
      )}
    </View>
  );
}

type EntryProps = {
  row: ReturnType<RowProps<'each'>['now']>['row'];
  form: AnyForm;
  isFirst: boolean;
  latest: LatestForm;
};

function EntryRows({ row, form, isFirst, latest }: EntryProps) {
  const { field, rows } = row;
  const view = useFaultPlace(row);
  const changeEntry = (changed: number, part: AnyForm) => {
    const entries: AnyForm[] = latest.form()[field];
    latest.change({
      [field]: entries.map((entry, index) => (index === changed ? { ...entry, ...part } : entry)),
    });
  };
  return (form[field] as AnyForm[]).map((entry, index) => (
    <View key={index} ref={index ? undefined : view} style={(!isFirst || index > 0) && FormStyles.line}>
      <AnyRows
        rows={rows(entry, { index, form, change: latest.change })}
        form={entry}
        onChange={(part) => changeEntry(index, part)}
        onLeave={() => latest.leave(field)}
      />
    </View>
  ));
}
