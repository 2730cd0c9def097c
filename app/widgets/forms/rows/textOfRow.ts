/*
 * Puts the value of a row into words. `lookOf` first works out what depends on the form, such as
 * the unit or the options; then the row's kind decides which fields are read and how they are
 * joined.
 */
import type { EnumItem } from '../../../domain/enumItems';
import { countsOf, nameOf, type UploadedFile } from '../../uploads/uploadedFiles';
import { lookOf } from './lookOf';
import type { AnyForm, AnyRow } from './RowProps';

/**
 * Empty if all parts are empty; otherwise the gaps are filled. A range with only an upper end of 5
 * reads 不限-5.
 */
const joined = (parts: unknown[], between: string, missing = '未填') =>
  parts.some(Boolean) ? parts.map((part) => part || missing).join(between) : '';

/** The value of a row in words, as the broker would read it in the form. */
export function textOfRow(row: AnyRow, form: AnyForm): string {
  if (row.kind === 'each')
    return joined(
      ((form[row.field] ?? []) as AnyForm[]).map((entry, index) => {
        // Only the first row of each entry speaks for it, with the entry as its form. Nothing is
        // edited here, so `change` does nothing.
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
  const optionOf = (id: unknown) => options?.find((option) => option.id === id)?.name ?? '';
  const withUnit = (value: string) => (value && unit ? value + unit : value);
  switch (row.kind) {
    case 'range':
      return withUnit(joined([form[row.field], form[row.upTo]], '-', '不限'));
    case 'dateRange':
      return joined([form[row.field], form[row.upTo]], '至');
    case 'select':
      // The stored name comes first, since options that are loaded from a `url` aren't at hand
      // here.
      return (row.nameField && form[row.nameField]) || optionOf(form[row.field]);
    case 'radio':
      return optionOf(form[row.field]);
    case 'multi':
      return ((form[row.field] ?? []) as unknown[]).map(optionOf).join('、');
    case 'pick':
      return row.nameField ? (form[row.nameField] ?? '') : (text ?? '');
    case 'images':
    case 'videos':
    case 'media':
      return countsOf(((form[row.field] ?? []) as UploadedFile[]).map(nameOf)).join('、');
    case 'fact':
      return text ?? '';
    case 'custom':
      return typeof said === 'string' ? said : (said ?? []).join('、');
    default:
      // Typed texts and single dates read as they are stored.
      return withUnit(String(form[row.field] ?? ''));
  }
}
