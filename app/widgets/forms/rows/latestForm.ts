import type { Change } from '../FormRow';
import { keyOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';

type Latest = {
  rows: readonly AnyRow[];
  form: AnyForm;
  onChange?: Change<AnyForm>;
  onLeave?: (field: string) => void;
};

/** What a form holds by the time of a touch. A row reads it here, and needn't be drawn again to know it. */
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
