import { fieldsOf } from '../checks';
import { keyOf, lookOf } from '../rows/lookOf';
import type { AnyForm, AnyRow } from '../rows/RowProps';
import { textOfRow } from '../rows/textOfRow';

/** Something in a form that the broker can change, and what notices call it. */
export type Part<Form> = {
  label: string;
  fields: readonly (keyof Form & string)[];
  /** Its value in words. Of a list, each entry. By default the text in the first field. */
  said?: (form: Form) => string | readonly string[];
};
type AnyPart = Part<AnyForm> & { isHidden?: boolean };

/** `before` is the record as the broker has known it. */
type Versions = { form: AnyForm; record: AnyForm; before: AnyForm };

/**
 * Says what somebody else has changed, too, and what it has become. In `clashes`, fields that belong together share a
 * list: one name is enough for them. Empty if the broker sees none of them: what is hidden follows from the rest.
 */
export function clashText(
  rows: readonly AnyRow[],
  otherParts: readonly AnyPart[],
  clashes: readonly (readonly string[])[],
  versions: Versions,
): string {
  const parts = [...rows.map((row) => partOf(row, versions)), ...otherParts];
  const hasAny = ({ fields }: AnyPart, clash: readonly string[]) =>
    fields.some((field) => clash.includes(field));
  const lines = parts
    .filter((part) => !part.isHidden && clashes.some((clash) => hasAny(part, clash)))
    .map((part) => `“${part.label}”刚${changeOf(part, versions)}`);
  const isNamed = clashes.every((clash) => parts.some((part) => hasAny(part, clash)));
  return [...new Set([...lines, ...(isNamed ? [] : ['部分内容刚被修改'])])].join('\n');
}

function partOf(row: AnyRow, { form, record }: Versions): AnyPart {
  const look = (version: AnyForm) =>
    lookOf(row, version, () => {}).row as { label?: string; said?: string | readonly string[] };
  return {
    label: look(record).label || keyOf(row),
    fields: fieldsOf(row),
    isHidden: row.shown && !row.shown(form) && !row.shown(record),
    said: (version) => look(version).said ?? textOfRow(row, version),
  };
}

function changeOf({ fields, said = (form) => String(form[fields[0]] ?? '') }: AnyPart, versions: Versions) {
  const [known, now] = [said(versions.before), said(versions.record)];
  if (typeof known === 'object' && typeof now === 'object') {
    // Of a long list only what is different.
    const news = now.filter((entry) => !known.includes(entry)).join('、');
    const gone = known.filter((entry) => !now.includes(entry)).join('、');
    // An entry that was changed is in both.
    if (news && gone) return `由 ${gone} 改为 ${news}`;
    return news ? `新增 ${news}` : gone ? `移除 ${gone}` : '被修改';
  }
  if (now.length) return `被改为 ${String(now)}`;
  return known.length ? '被清空' : '被修改';
}
