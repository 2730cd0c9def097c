import { DemandAreaInterval, DemandUnitPriceInterval } from '../../domain/filters/intervals';
import type { RangeKind } from '../../widgets/filters/ranges/RangeFields';
import type { Bound } from '../../widgets/filters/ranges/rangeRules';

export const demandArea: RangeKind<'area'>[] = [
  { kind: 'area', title: '面积', unit: '㎡', word: '㎡', chips: DemandAreaInterval },
];
export const demandPrice: RangeKind<'unit'>[] = [
  { kind: 'unit', title: '单价', unit: '元/㎡/月', chips: DemandUnitPriceInterval },
];

type Texts = { none: string; low: string; high: string; order: string };

/** What is wrong with a typed range, in the words of its own list. */
const faultOf =
  (pattern: RegExp, texts: Texts) =>
  ([low = '', high = '']: readonly Bound[]) => {
    if (low === '' && high === '') return texts.none;
    if (low !== '' && !pattern.test(String(low))) return texts.low;
    if (high !== '' && !pattern.test(String(high))) return texts.high;
    if (low !== '' && high !== '' && Number(low) > Number(high)) return texts.order;
  };

const FIVE = '面积请输入5位以内数字';
export const demandAreaFault = faultOf(/^\d{1,5}$/, {
  none: FIVE,
  low: FIVE,
  high: FIVE,
  order: '请输入正确面积区间',
});

export const demandPriceFault = faultOf(/^(\d{1,7}|\d{1,6}\.\d{1,2})$/, {
  none: '单价请输入7位以内数字',
  low: '最低单价请输入7位以内数字',
  high: '最高单价请输入7位以内数字',
  order: '请输入正确单价区间',
});
