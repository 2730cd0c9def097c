import type { FormRow } from '../FormRow';

const BLANKS: Record<number, string> = { 2: '\u2003\u2003', 3: '\u2002' };
const spread = (label: string) => [...label].join(BLANKS[label.length] ?? '');

/** Gives labels of two and three characters the width of four, so that they line up. */
export const spreadLabels = <Form>(rows: readonly FormRow<Form>[]): FormRow<Form>[] =>
  rows.map((row) => {
    const { label = '' } = row;
    return {
      ...row,
      shownLabel: typeof label === 'function' ? (form: Form) => spread(label(form)) : spread(label),
    };
  });
