import type { FormRow } from './FormRow';

type FieldCheck<Form> = readonly [
  field: keyof Form & string,
  // The value of that field. In a table of pairs its type can't be known.
  fails: (value: any, form: Form) => boolean,
  text: string,
];

/**
 * One row of a form's table of checks, which are run in order: whether it fails,
 * and the text for the broker. If it names a field, it is skipped while the row of
 * that field is hidden. A single function returns its text itself.
 */
export type Check<Form> =
  | readonly [fails: (form: Form) => boolean, text: string]
  | FieldCheck<Form>
  | ((form: Form) => string | undefined);

/** The text of a failed check, and its field. */
export type Fault = { text: string; field?: string };

/** Returns the first check that fails. `rows` are the rows of the page that the broker sees. */
export function findFault<Form>(
  checks: readonly Check<Form>[],
  form: Form,
  rows: readonly FormRow<Form>[] = [],
): Fault | undefined {
  for (const check of checks) {
    const text = faultOf(check, form, rows);
    if (text) return { text, field: typeof check === 'object' && check.length === 3 ? check[0] : undefined };
  }
}

/** Returns only the text. */
export const firstFault = <Form>(...given: Parameters<typeof findFault<Form>>) => findFault(...given)?.text;

function faultOf<Form>(check: Check<Form>, form: Form, rows: readonly FormRow<Form>[]) {
  if (typeof check === 'function') return check(form);
  if (check.length === 2) return check[0](form) ? check[1] : undefined;
  const [field, fails, text] = check;
  return isBeforeBroker(field, form, rows) && fails(form[field], form) ? text : undefined;
}

/** A field without any row counts as shown, so that its faults are reported, too. */
function isBeforeBroker<Form>(field: string, form: Form, rows: readonly FormRow<Form>[]) {
  const own = rows.filter((row) => fieldsOf(row).includes(field));
  return !own.length || own.some((row) => !row.shown || row.shown(form));
}

/** All fields that a row can change. */
export function fieldsOf(row: object): string[] {
  const { field, nameField, upTo, also = [] } = row as RowFields;
  return [field, nameField, upTo, ...also].filter((name) => name !== undefined);
}
type RowFields = { field?: string; nameField?: string; upTo?: string; also?: readonly string[] };
