import { fieldsOf } from '../checks';
import type { FormRow } from '../FormRow';
import { keyOf, lookOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';
import { textOfRow } from './textOfRow';

/**
 * Names the filled rows that are empty after a change of others: he may not see them. For those that are `required` he is
 * asked when he saves.
 */
export function emptiedRows<Form extends object>(
  rows: readonly FormRow<Form>[],
  changed: Partial<Form>,
  { before, now }: { before: Form; now: Form },
) {
  const [was, is]: AnyForm[] = [before, now];
  return (rows as unknown as readonly AnyRow[]).flatMap((row) => {
    const fields = fieldsOf(row);
    // Most rows end here: this runs at each letter.
    if (fields.every((name) => was[name] === is[name]) || fields.some((name) => name in changed)) return [];
    const { label, required } = lookOf(row, is, () => {}).row as { label?: string; required?: boolean };
    const wasFilled = (!row.shown || row.shown(was)) && !!textOfRow(row, was);
    return wasFilled && !required && !textOfRow(row, is) ? [label || keyOf(row)] : [];
  });
}
