import type { EnumItem } from '../../../domain/enumItems';
import { lookOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';

const NOTHING = '空';

const joined = (parts: unknown[], between: string) =>
  parts.map((part) => part || '').some(Boolean) ? parts.map((part) => part || NOTHING).join(between) : '';

/** The value of a row in words, as the broker would read it in the form. */
export function textOfRow(row: AnyRow, form: AnyForm): string {
  if (row.kind === 'each')
    return joined(
      ((form[row.field] ?? []) as AnyForm[]).map((entry, index) => {
        const [first] = row.rows(entry, { index, form, change: () => {} });
        return first && textOfRow(first, entry);
      }),
      '、',
    );
  const { unit, options, text, said } = lookOf(row, form, () => {}).row as {
    unit?: string;
    options?: readonly EnumItem[];
    text?: string;
    said?: string | readonly string[];
  };
  const nameOf = (id: unknown) => options?.find((option) => option.id === id)?.name ?? '';
  const withUnit = (value: string) => (value && unit ? value + unit : value);
  switch (row.kind) {
    case 'range':
      return withUnit(joined([form[row.field], form[row.upTo]], '-'));
    case 'dateRange':
      return joined([form[row.field], form[row.upTo]], '至');
    case 'select':
      return (row.nameField && form[row.nameField]) || nameOf(form[row.field]);
    case 'radio':
      return nameOf(form[row.field]);
    case 'multi':
      return ((form[row.field] ?? []) as unknown[]).map(nameOf).join('、');
    case 'pick':
      return row.nameField ? (form[row.nameField] ?? '') : (text ?? '');
    case 'images':
    case 'videos':
    case 'media':
      return form[row.field]?.length ? `${form[row.field].length}个文件` : '';
    case 'fact':
      return text ?? '';
    case 'custom':
      return typeof said === 'string' ? said : (said ?? []).join('、');
    default:
      return withUnit(String(form[row.field] ?? ''));
  }
}
