import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import type { Change, FormRow } from './FormRow';
import { FormStyles } from './FormStyles';
import { FormLine } from './rows/FormLine';
import { createLatestForm, type LatestForm } from './rows/latestForm';
import { keyOf, lookOf } from './rows/lookOf';
import type { AnyForm, AnyRow, RowProps } from './rows/RowProps';

type Props<Form> = {
  rows: readonly FormRow<Form>[];
  form: Form;
  /** Missing where rows only show, or open screens that answer elsewhere. */
  onChange?: Change<Form>;
  /** Hears which text box the broker has left. */
  onLeave?: (field: keyof Form & string) => void;
};

/** The rows of a form, drawn from their table. The table may be made anew each time. */
export const FormRows = <Form extends object>(props: Props<Form>) => (
  // From here on the rows of all forms are alike.
  <AnyRows {...(props as unknown as AnyProps)} />
);

type AnyProps = {
  rows: readonly AnyRow[];
  form: AnyForm;
  onChange?: Change<AnyForm>;
  onLeave?: (field: string) => void;
};

function AnyRows({ rows, form, onChange, onLeave }: AnyProps) {
  // Two rows may share a key as long as only one of them is shown.
  const shown = rows.filter(
    (row) => (!row.shown || row.shown(form)) && (row.kind !== 'each' || !!form[row.field]?.length),
  );
  const current = { rows: shown, form, onChange, onLeave };
  // A box may have and lose the focus before the first effects run.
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

/** The rows of all entries of a list, one entry after the other. */
function EntryRows({ row: { field, rows }, form, isFirst, latest }: EntryProps) {
  const changeEntry = (changed: number, part: AnyForm) => {
    const entries: AnyForm[] = latest.form()[field];
    latest.change({
      [field]: entries.map((entry, index) => (index === changed ? { ...entry, ...part } : entry)),
    });
  };
  return (form[field] as AnyForm[]).map((entry, index) => (
    <View key={index} style={(!isFirst || index > 0) && FormStyles.line}>
      <AnyRows
        rows={rows(entry, { index, form, change: latest.change })}
        form={entry}
        onChange={(part) => changeEntry(index, part)}
        onLeave={() => latest.leave(field)}
      />
    </View>
  ));
}
