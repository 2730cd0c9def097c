import { spread } from '../../../core/tool/texts';
import type { FormRow } from '../FormRow';

/** Widens short labels to the width of four characters, so that they line up. */
export const spreadLabels = <Form>(rows: readonly FormRow<Form>[]): FormRow<Form>[] =>
  rows.map((row) => {
    const { label = '' } = row;
    return {
      ...row,
      shownLabel: typeof label === 'function' ? (form: Form) => spread(label(form)) : spread(label),
    };
  });
