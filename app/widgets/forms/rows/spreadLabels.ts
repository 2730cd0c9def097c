import { spread } from '../../../core/tool/texts';
import type { FormRow } from '../FormRow';

/** Labels that line up. */
export const spreadLabels = <Form>(rows: readonly FormRow<Form>[]): FormRow<Form>[] =>
  rows.map((row) => {
    const { label = '' } = row;
    return {
      ...row,
      shownLabel: typeof label === 'function' ? (form: Form) => spread(label(form)) : spread(label),
    };
  });
