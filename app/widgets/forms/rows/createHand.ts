import type { Change } from '../FormRow';
import { keyOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';

type Latest = {
  rows: readonly AnyRow[];
  form: AnyForm;
  onChange?: Change<AnyForm>;
  onLeave?: (field: string) => void;
};

/** Leads a touch to what the form holds by then, so that rows needn't be drawn again to know it. */
export function createHand(first: Latest) {
  let latest = first;
  return {
    hold(next: Latest) {
      latest = next;
    },
    now: (key: string) => ({ row: latest.rows.find((row) => keyOf(row) === key)!, form: latest.form }),
    form: () => latest.form,
    change: (part: AnyForm) => latest.onChange?.(part),
    leave: (field: string) => latest.onLeave?.(field),
  };
}

export type Hand = ReturnType<typeof createHand>;
