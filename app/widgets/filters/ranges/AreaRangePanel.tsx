/*
 * Binds `RangePanel` to a single quantity, the area in ㎡ with the rental chips, so a choice's
 * `kind` is `area` or absent.
 */
import { RentAreaInterval } from '../../../domain/filters/intervals';
import { RangePanel } from './RangePanel';
import type { RangeChoice } from './rangeRules';

const AREA = [{ kind: 'area', title: '面积区间', unit: '㎡', chips: RentAreaInterval }] as const;

type Props = { value: RangeChoice<'area'>; onChange: (value: RangeChoice<'area'>, label: string) => void };

export const AreaRangePanel = (props: Props) => <RangePanel kinds={AREA} {...props} />;
