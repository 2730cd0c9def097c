import type { FormRow } from './FormRow';

/** Where the broker can mend a fault, so that the page scrolls there: `null` if no row of this page is the place. */
type Place<Form> = (keyof Form & string) | null;

/**
 * One row of a form's table of checks, which are run in order: its field, whether it fails, and the text for
 * the broker; or a function that returns the text itself. It is skipped while the row of its field is hidden.
 */
export type Check<Form> =
  // The value of that field. In a table its type can't be known.
  | readonly [field: Place<Form>, fails: (value: any, form: Form) => boolean, text: string]
  | readonly [field: Place<Form>, faultOf: (value: any, form: Form) => string | undefined];

/** The text of a failed check, and its field. */
export type Fault = { text: string; field?: string };

/** Returns the first check that fails. `rows` are the rows of the page that the broker sees. */
export function findFault<Form>(
  checks: readonly Check<Form>[],
  form: Form,
  rows: readonly FormRow<Form>[] = [],
): Fault | undefined {
  for (const [field, fails, text] of checks) {
    if (field !== null && !isBeforeBroker(field, form, rows)) continue;
    const fault = fails(field === null ? undefined : form[field], form);
    if (fault) return { text: text ?? String(fault), field: field ?? undefined };
  }
}

/** Returns only the text. */
export const firstFault = <Form>(...given: Parameters<typeof findFault<Form>>) => findFault(...given)?.text;

/** A field without any row counts as shown, so that its faults are reported, too. */
function isBeforeBroker<Form>(field: string, form: Form, rows: readonly FormRow<Form>[]) {
  const itsRows = rows.filter((row) => fieldsOf(row).includes(field));
  return !itsRows.length || itsRows.some((row) => !row.shown || row.shown(form));
}

/** All fields that a row can change. */
export function fieldsOf(row: object): string[] {
  const { field, nameField, upTo, also = [] } = row as RowFields;
  return [field, nameField, upTo, ...also].filter((name) => name !== undefined);
}
type RowFields = { field?: string; nameField?: string; upTo?: string; also?: readonly string[] };
