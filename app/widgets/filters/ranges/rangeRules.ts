import type { Interval } from '../../../domain/filters/intervals';

/** As it was typed, or the number of a chip. Missing or empty where the range is open. */
export type Bound = string | number | undefined;

/** What a range panel reports, in the unit that it shows. Without bounds nothing is chosen. */
export type RangeChoice<Kind extends string = string> = {
  /** Which of the panel's kinds of range it is. */
  kind?: Kind;
  min?: Bound;
  max?: Bound;
  /** Typed into the boxes, not a chip. */
  typed?: boolean;
};

const NUMBER = /^(\d+\.?\d*|\.\d+)$/;
const DIGITS = /^\d+$/;

type Checks = { integer?: boolean; compare?: boolean };

export const isWrongBound = (bound: Bound = '', { integer }: Checks = {}) =>
  bound !== '' && !(integer ? DIGITS : NUMBER).test(String(bound));

export const isWrongOrder = ([low = '', high = '']: readonly Bound[], { compare = true }: Checks = {}) =>
  compare && low !== '' && high !== '' && Number(low) > Number(high);

/** What is wrong with a typed range, if anything. */
export function rangeFault(range: readonly Bound[], checks?: Checks) {
  if (range.some((bound) => isWrongBound(bound, checks))) return '请输入正整数';
  if (isWrongOrder(range, checks)) return '请输入正确的范围';
}

/** "80~100元", "80元以上" or "100元以下"; empty for an open range. */
export function rangeLabel({ min, max = '', typed }: RangeChoice, word = '') {
  // A chip from 0 has no lower end worth naming; a 0 that was typed has.
  const low = !typed && min === 0 ? '' : (min ?? '');
  if (low === '') return max === '' ? '' : `${max}${word}以下`;
  return max === '' ? `${low}${word}以上` : `${low}~${max}${word}`;
}

/** The choice after a tap on a chip: the chosen one is given up again. */
export const tapChip = <Kind extends string>(old: RangeChoice<Kind>, chip: Interval): RangeChoice<Kind> =>
  isChipChosen(old, chip) ? { kind: old.kind } : { kind: old.kind, min: chip.min, max: chip.max };

export const isChipChosen = ({ typed, min, max }: RangeChoice, chip: Pick<RangeChoice, 'min' | 'max'>) =>
  !typed && min === chip.min && max === chip.max;
