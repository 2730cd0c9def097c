import type { Change } from '../FormRow';
import { keyOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';

type Latest = {
  rows: readonly AnyRow[];
  form: AnyForm;
  onChange?: Change<AnyForm>;
  onLeave?: (field: string) => void;
};

/**
 * Holds the current rows and fields of a form. A row reads them here when it is
 * touched, and needn't be drawn again at each change.
 */
export function createLatestForm(first: Latest) {
  let latest = first;
  return {
    update(next: Latest) {
      latest = next;
    },
    now: (key: string) => ({ row: latest.rows.find((row) => keyOf(row) === key)!, form: latest.form }),
    form: () => latest.form,
    change: (part: AnyForm) => latest.onChange?.(part),
    leave: (field: string) => latest.onLeave?.(field),
  };
}

export type LatestForm = ReturnType<typeof createLatestForm>;
