import type { Change } from '../FormRow';
import type { AnyForm, AnyRow } from './RowProps';

/** What is worked out for the form if it depends on it. A new option of that kind gets its name here. */
const workedOut = [
  ...['label', 'shownLabel', 'required', 'placeholder', 'note', 'end', 'draw', 'said', 'text'],
  ...['unit', 'options', 'url', 'maximum', 'minDate', 'maxDate', 'ends'],
] as const;
export type WorkedOut = (typeof workedOut)[number];

// These functions don't take the form: the row's control calls them itself.
const handedOn = ['Control', 'isFixed', 'mark', 'faultOf'] as const;
export type HandedOn = (typeof handedOn)[number];

const ownFields = ['field', 'nameField', 'upTo'] as const;

export const keyOf = ({ key, label }: AnyRow) => key ?? (label as string);

/**
 * Returns everything that a row shows, and nothing else: the row is drawn again only if this differs. Other functions,
 * such as `open`, are called when the row is touched.
 */
export function lookOf(row: AnyRow, form: AnyForm, change: Change<AnyForm>) {
  const isLocked = !!row.locked?.(form);
  const tools = { change, isLocked };
  const settled = Object.entries(row).flatMap(([name, value]) => {
    if (typeof value !== 'function' || handedOn.includes(name as HandedOn)) return [[name, value]];
    return workedOut.includes(name as WorkedOut) ? [[name, value(form, tools)]] : [];
  });
  const names = ownFields.flatMap((name) => (row as AnyForm)[name] ?? []);
  return {
    row: Object.fromEntries(settled),
    form: Object.fromEntries(names.map((name) => [name, form[name]])),
    isLocked,
  };
}
