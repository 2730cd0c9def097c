import type { FormRow } from '../FormRow';

const BLANKS: Record<number, string> = { 2: '\u2003\u2003', 3: '\u2002' };

/** Gives labels of two and three characters the width of four, so that they line up. */
export const spreadLabels = <Form>(rows: readonly FormRow<Form>[]): FormRow<Form>[] =>
  rows.map((row) => ({ ...row, shownLabel: [...row.label].join(BLANKS[row.label.length] ?? '') }));
