import { DemandAreaInterval, DemandUnitPriceInterval } from '../../domain/filters/intervals';
import type { RangeKind } from '../../widgets/filters/ranges/RangeFields';

export const demandArea: RangeKind<'area'>[] = [
  { kind: 'area', title: '面积', unit: '㎡', word: '㎡', chips: DemandAreaInterval },
];
export const demandPrice: RangeKind<'unit'>[] = [
  { kind: 'unit', title: '单价', unit: '元/㎡/月', chips: DemandUnitPriceInterval },
];
