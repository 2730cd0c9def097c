import { formatDate } from '../../core/time/dates';

/** From which day to which a contract holds. */
export type Term = { entrustStartime?: string | null; entrustEndtime?: string | null };

/** Between which days a contract may end, and what is said of others. */
export type Ends = { minDate?: string; maxDate?: string; outsideText?: string };

/** The same day of a later month. Where that month is too short, the days left over run into the next one. */
export function monthsAfter(day: string, months: number) {
  const [year, month, date] = day.split('-').map(Number);
  return formatDate(new Date(year, month - 1 + months, date), 'yyyy-MM-dd');
}

/**
 * What the choice of one day means for the other: an end that no longer fits goes, and a day on the wrong side of the
 * other is explained. Days compare as texts.
 */
export function withTerm<Form extends Term>(
  form: Form,
  part: Partial<Form>,
  endsOf: (start: string) => Ends,
): { part: Partial<Form>; text?: string } {
  const start = part.entrustStartime || form.entrustStartime;
  const end = part.entrustEndtime || form.entrustEndtime;
  if (!start || !end) return { part };
  const empty = { part: { ...part, entrustEndtime: null } };
  if (part.entrustEndtime) return end < start ? { ...empty, text: '结束时间不能小于开始时间' } : { part };
  if (!part.entrustStartime) return { part };
  if (end < start) return { ...empty, text: '开始时间不能大于结束时间' };
  const { minDate = end, maxDate = end } = endsOf(start);
  return end < minDate || end > maxDate ? empty : { part };
}
