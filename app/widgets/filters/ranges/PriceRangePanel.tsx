/*
 * Picks the quantities, units and chips of a price filter and leaves the choosing itself to
 * `RangePanel`. The lease type selects a pair of unit and total price, while a budget has the
 * total alone and ignores the lease type. A `PriceChoice` holds its numbers in the shown unit
 * without naming it, so its reader needs the lease type to know whether 50 means 元 or 万元.
 */
import {
  customersPriceInterval,
  RentTotalPriceInterval,
  RentUnitPriceInterval,
  SaleTotalPriceInterval,
  SaleUnitPriceInterval,
  ShareTotalPriceInterval,
} from '../../../domain/filters/intervals';
import type { LeaseType } from '../../../domain/houses/houses';
import type { RangeKind } from './RangeFields';
import { RangePanel } from './RangePanel';
import type { RangeChoice } from './rangeRules';

type PriceKind = 'unit' | 'total';
export type PriceChoice = RangeChoice<PriceKind>;

const UNIT = { kind: 'unit', title: '单价区间' } as const;
const TOTAL = { kind: 'total', title: '总价区间' } as const;

/**
 * The unit price stands first in each pair, and `kindOf` falls back to the first entry while a
 * choice names no kind.
 */
const PRICES: Record<LeaseType, readonly RangeKind<PriceKind>[]> = {
  RENT: [
    { ...UNIT, unit: '元/㎡·月', word: '元', chips: RentUnitPriceInterval },
    { ...TOTAL, unit: '万元/月', word: '万元', chips: RentTotalPriceInterval },
  ],
  SALE: [
    { ...UNIT, unit: '万元/㎡', word: '万元', chips: SaleUnitPriceInterval },
    { ...TOTAL, unit: '万元', word: '万元', chips: SaleTotalPriceInterval },
  ],
  SHARE: [
    { ...UNIT, unit: '元/位·月', word: '元', chips: RentUnitPriceInterval },
    { ...TOTAL, unit: '元/月', word: '元', chips: ShareTotalPriceInterval },
  ],
};
const BUDGET = [{ ...TOTAL, unit: '万元', word: '万元', chips: customersPriceInterval }];

type Props = {
  value: PriceChoice;
  onChange: (value: PriceChoice, label: string) => void;
  leaseTypeEnum?: LeaseType;
  /** A customer's budget: the total price only. */
  single?: boolean;
};

export const PriceRangePanel = ({ leaseTypeEnum = 'RENT', single, ...props }: Props) => (
  <RangePanel kinds={single ? BUDGET : PRICES[leaseTypeEnum]} {...props} />
);
