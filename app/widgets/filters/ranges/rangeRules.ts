import type { Interval } from '../../../domain/filters/intervals';

/** One end of a range: a typed text or the number of a chip. Undefined or empty if there is none. */
export type Bound = string | number | undefined;

/** The range that a panel reports, in the unit that it shows. Without `min` and `max` nothing is chosen. */
export type RangeChoice<Kind extends string = string> = {
  /** Which of the panel's quantities it is a range of. */
  kind?: Kind;
  min?: Bound;
  max?: Bound;
  /** True if it was typed, false for a chip. */
  typed?: boolean;
};

const NUMBER = /^(\d+\.?\d*|\.\d+)$/;
const DIGITS = /^\d+$/;

type Checks = { integer?: boolean; compare?: boolean };

export const isWrongBound = (bound: Bound = '', { integer }: Checks = {}) =>
  bound !== '' && !(integer ? DIGITS : NUMBER).test(String(bound));

export const isWrongOrder = ([low = '', high = '']: readonly Bound[], { compare = true }: Checks = {}) =>
  compare && low !== '' && high !== '' && Number(low) > Number(high);

/** Returns what is wrong with a typed range, or undefined. */
export function rangeFault(range: readonly Bound[], checks?: Checks) {
  if (range.some((bound) => isWrongBound(bound, checks))) return '请输入正整数';
  if (isWrongOrder(range, checks)) return '请输入正确的范围';
}

/** Writes "80~100元", "80元以上" or "100元以下"; empty without both ends. */
export function rangeLabel({ min, max = '', typed }: RangeChoice, word = '') {
  // A chip that starts at 0 reads "100元以下". A typed 0 is written out.
  const low = !typed && min === 0 ? '' : (min ?? '');
  if (low === '') return max === '' ? '' : `${max}${word}以下`;
  return max === '' ? `${low}${word}以上` : `${low}~${max}${word}`;
}

/** Returns the choice after a tap on a chip. A second tap removes it. */
export const tapChip = <Kind extends string>(old: RangeChoice<Kind>, chip: Interval): RangeChoice<Kind> =>
  isChipChosen(old, chip) ? { kind: old.kind } : { kind: old.kind, min: chip.min, max: chip.max };

export const isChipChosen = ({ typed, min, max }: RangeChoice, chip: Pick<RangeChoice, 'min' | 'max'>) =>
  !typed && min === chip.min && max === chip.max;
