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
      const text = textOfRow(row, record);
      const isUnspoken = row.kind === 'custom' && !row.said;
      return `“${label || keyOf(row)}”刚被${text ? `改为 ${text}` : isUnspoken ? '修改' : '清空'}`;
    });
  const isNamed = lines.length || clashes.every((field) => known.includes(field));
  return [...new Set(isNamed ? lines : ['部分内容刚被修改'])].join('\n');
}
