import type { CustomerDemand } from './customerOrder.ts';

type Priced = Pick<CustomerDemand, 'businessSegmentsEnum' | 'requirementTypeEnum' | 'intentionType'>;

/** New houses are counted as if for sale, also where they are let. */
export const isLease = ({ businessSegmentsEnum: segment }: Priced) =>
  segment === 'LEASE' || segment === 'RENT_SHOP' || segment === 'RENT_FACTORY';

/** What the prices of a customer are for; the stored numbers are in the units of that. */
export function pricedAs(order: Priced) {
  if (!isLease(order)) return 'sale';
  if (order.intentionType === 'SHARE') return 'seat';
  return order.requirementTypeEnum === 'FACTORY' ? 'factory' : 'lease';
}

const yuan = {
  /** 万元, and 万元 a ㎡ */
  sale: { total: 10_000, unit: 10_000 },
  /** 元 a month, and that for each seat */
  seat: { total: 1, unit: 1 },
  /** 万元 a month, but 元 a ㎡ by the day */
  factory: { total: 10_000, unit: 30 },
  /** 元 a month, and that for each ㎡ */
  lease: { total: 1, unit: 1 },
};

/** How many 元 (a month, where it is let) one unit of a customer's totals and unit prices stands for. */
export const yuanIn = (order: Priced) => yuan[pricedAs(order)];
