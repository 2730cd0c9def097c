/*
 * Describes the area and unit price ranges of a demand for range fields: each list holds one kind
 * with its labels, and its chips come from the shared intervals.
 */
import { DemandAreaInterval, DemandUnitPriceInterval } from '../../domain/filters/intervals';
import type { RangeKind } from '../../widgets/filters/ranges/RangeFields';

export const demandArea: RangeKind<'area'>[] = [
  {
    kind: 'area',
    title: '面积',
    unit: '㎡',
    word: '㎡',
    placeholders: ['最小面积', '最大面积'],
    chips: DemandAreaInterval,
  },
];
export const demandPrice: RangeKind<'unit'>[] = [
  {
    kind: 'unit',
    title: '单价',
    unit: '元/㎡/月',
    placeholders: ['最小价格', '最大价格'],
    chips: DemandUnitPriceInterval,
  },
];
