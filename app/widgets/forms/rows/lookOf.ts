import type { Change } from '../FormRow';
import type { AnyForm, AnyRow } from './RowProps';

const calledLater = ['shown', 'locked', 'open', 'clean', 'canChoose', 'rows'] as const;
export type CalledLater = (typeof calledLater)[number];

// These functions don't take the form: the row's control calls them itself.
const handedOn = ['Control', 'isFixed', 'mark', 'faultOf'] as const;
export type HandedOn = (typeof handedOn)[number];

const ownFields = ['field', 'nameField', 'upTo'] as const;

export const keyOf = ({ key, label }: AnyRow) => key ?? (label as string);

/** Returns everything that a row shows, and nothing else: the row is drawn again only if this differs. */
export function lookOf(row: AnyRow, form: AnyForm, change: Change<AnyForm>) {
  const isLocked = !!row.locked?.(form);
  const tools = { change, isLocked };
  const settled = Object.entries(row)
    .filter(([name]) => !calledLater.includes(name as CalledLater))
    .map(([name, value]) => {
      const isRead = typeof value === 'function' && !handedOn.includes(name as HandedOn);
      return [name, isRead ? value(form, tools) : value];
    });
  const names = ownFields.flatMap((name) => (row as AnyForm)[name] ?? []);
  return {
    row: Object.fromEntries(settled),
    form: Object.fromEntries(names.map((name) => [name, form[name]])),
    isLocked,
  };
}
