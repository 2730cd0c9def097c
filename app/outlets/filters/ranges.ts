import type { RangeKind } from '../../widgets/filters/ranges/RangeFields';
import { type Bound, isWrongOrder, type RangeChoice } from '../../widgets/filters/ranges/rangeRules';

/** A total price or a price per seat. */
export type PriceChoice = RangeChoice<'total' | 'unit'>;

export const prices: readonly RangeKind<'total' | 'unit'>[] = [
  { kind: 'total', title: '总价', unit: '元/月', chips: [] },
  { kind: 'unit', title: '单价', unit: '元/工位/月', chips: [] },
];

/** Turns anything but a number from 0 up into an empty text. */
export function typedNumber(typed: string) {
  const text = typed.trim();
  return text && Number(text) >= 0 ? text : '';
}

export const orderFault = (range: readonly Bound[]) =>
  isWrongOrder(range) ? '最小值不应大于最大值' : undefined;

/** "3000~5000", "≤5000" or "≥3000", without needless zeros. */
export function priceLabel({ min = '', max = '' }: PriceChoice) {
  if (min === '') return max === '' ? '' : `≤${Number(max)}`;
  return max === '' ? `≥${Number(min)}` : `${Number(min)}~${Number(max)}`;
}
