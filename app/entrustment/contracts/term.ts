import { formatDate } from '../../core/time/dates';

/** First and last day of a contract. */
export type Term = { entrustStartime?: string | null; entrustEndtime?: string | null };

/** The days on which a contract may end, and the message for any other day. */
export type Ends = { minDate?: string; maxDate?: string; outsideText?: string };

/** The same day some months later. If that month is too short, the missing days run into the next one. */
export function monthsAfter(day: string, months: number) {
  const [year, month, date] = day.split('-').map(Number);
  return formatDate(new Date(year, month - 1 + months, date), 'yyyy-MM-dd');
}

/**
 * Keeps both days in order after one was chosen: removes an end that no longer fits and explains a day on the
 * wrong side. Days like "2026-01-31" are compared as texts.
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
