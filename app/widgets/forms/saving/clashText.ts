import { fieldsOf } from '../checks';
import { keyOf, lookOf } from '../rows/lookOf';
import type { AnyForm, AnyRow } from '../rows/RowProps';
import { textOfRow } from '../rows/textOfRow';

type Versions = { form: AnyForm; record: AnyForm };

/**
 * Says which rows somebody else has changed, too, and what they have become. Empty if the broker sees none of them:
 * what is hidden follows from the rest.
 */
export function clashText(
  rows: readonly AnyRow[],
  clashes: readonly string[],
  { form, record }: Versions,
): string {
  const known = rows.flatMap(fieldsOf);
  const isShown = (row: AnyRow) => !row.shown || row.shown(form) || row.shown(record);
  const lines = rows
    .filter((row) => isShown(row) && fieldsOf(row).some((field) => field && clashes.includes(field)))
    .map((row) => {
      const { label } = lookOf(row, record, () => {}).row as { label?: string };
      return `“${label || keyOf(row)}”刚被${changeOf(row, form, record)}`;
    });
  const isNamed = lines.length || clashes.every((field) => known.includes(field));
  return [...new Set(isNamed ? lines : ['部分内容刚被修改'])].join('\n');
}

function changeOf(row: AnyRow, form: AnyForm, record: AnyForm) {
  const [his, theirs] = [form, record].map((version) => lookOf(row, version, () => {}).row.said as unknown);
  if (Array.isArray(his) && Array.isArray(theirs)) {
    // Of a long list only what is different.
    const news = theirs.filter((entry) => !his.includes(entry));
    const gone = his.filter((entry) => !theirs.includes(entry));
    return news.length ? `改为 ${news.join('、')}` : gone.length ? `移除 ${gone.join('、')}` : '修改';
  }
  const text = textOfRow(row, record);
  if (text) return `改为 ${text}`;
  return row.kind === 'custom' && !row.said ? '修改' : '清空';
}
