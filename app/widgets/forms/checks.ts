import type { FormRow } from './FormRow';

type FieldCheck<Form> = readonly [
  field: keyof Form & string,
  // The value that the form holds under that name. A table of pairs can't know its type.
  fails: (value: any, form: Form) => boolean,
  text: string,
];

/**
 * One line of a form's ordered table of checks: whether it fails, and what the broker then reads. A check that names
 * its field is silent while the field's row isn't shown. One that looks at many things finds its text itself.
 */
export type Check<Form> =
  | readonly [fails: (form: Form) => boolean, text: string]
  | FieldCheck<Form>
  | ((form: Form) => string | undefined);

/** What a check says, and of which field. */
export type Fault = { text: string; field?: string };

/** The first check that fails. `rows` are the ones that the broker has before him. */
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

/** What the first check that fails says. */
export const firstFault = <Form>(...given: Parameters<typeof findFault<Form>>) => findFault(...given)?.text;

function faultOf<Form>(check: Check<Form>, form: Form, rows: readonly FormRow<Form>[]) {
  if (typeof check === 'function') return check(form);
  if (check.length === 2) return check[0](form) ? check[1] : undefined;
  const [field, fails, text] = check;
  return isBeforeBroker(field, form, rows) && fails(form[field], form) ? text : undefined;
}

/** Fields without a row of their own count as shown: what they lack has to be told, too. */
function isBeforeBroker<Form>(field: string, form: Form, rows: readonly FormRow<Form>[]) {
  const own = rows.filter((row) => fieldsOf(row).includes(field));
  return !own.length || own.some((row) => !row.shown || row.shown(form));
}

export const fieldsOf = (row: object) => {
  const { field, nameField, upTo } = row as Record<'field' | 'nameField' | 'upTo', string | undefined>;
  return [field, nameField, upTo];
};
