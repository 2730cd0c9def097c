import { fieldsOf } from '../checks';
import { keyOf, lookOf } from '../rows/lookOf';
import type { AnyForm, AnyRow } from '../rows/RowProps';
import { textOfRow } from '../rows/textOfRow';

/** `before` is the record as the broker has known it. */
type Versions = { form: AnyForm; record: AnyForm; before: AnyForm };

/**
 * Says which rows somebody else has changed, too, and what they have become. In `clashes`, fields that belong together
 * share a list: one name is enough for them. Empty if the broker sees none of them: what is hidden follows from the rest.
 */
export function clashText(
  rows: readonly AnyRow[],
  clashes: readonly (readonly string[])[],
  { form, record, before }: Versions,
): string {
  const hasAny = (row: AnyRow, fields: readonly string[]) =>
    fieldsOf(row).some((field) => fields.includes(field));
  const isShown = (row: AnyRow) => !row.shown || row.shown(form) || row.shown(record);
  const lines = rows
    .filter((row) => isShown(row) && clashes.some((fields) => hasAny(row, fields)))
    .map((row) => {
      const { label } = lookOf(row, record, () => {}).row as { label?: string };
      return `“${label || keyOf(row)}”刚被${changeOf(row, before, record)}`;
    });
  const isNamed = clashes.every((fields) => rows.some((row) => hasAny(row, fields)));
  return [...new Set([...lines, ...(isNamed ? [] : ['部分内容刚被修改'])])].join('\n');
}

function changeOf(row: AnyRow, before: AnyForm, record: AnyForm) {
  const [known, now] = [before, record].map((version) => lookOf(row, version, () => {}).row.said as unknown);
  if (Array.isArray(known) && Array.isArray(now)) {
    // Of a long list only what is different.
    const news = now.filter((entry) => !known.includes(entry));
    const gone = known.filter((entry) => !now.includes(entry));
    return news.length ? `改为 ${news.join('、')}` : gone.length ? `移除 ${gone.join('、')}` : '修改';
  }
  const text = textOfRow(row, record);
  if (text) return `改为 ${text}`;
  return row.kind === 'custom' && !row.said ? '修改' : '清空';
}
