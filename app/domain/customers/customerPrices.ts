import type { CustomerDemand } from './customerOrder.ts';

type Priced = Pick<CustomerDemand, 'businessSegmentsEnum' | 'requirementTypeEnum' | 'intentionType'>;

/** New houses count as for sale even if they are to let. */
export const isLease = ({ businessSegmentsEnum: segment }: Priced) =>
  segment === 'LEASE' || segment === 'RENT_SHOP' || segment === 'RENT_FACTORY';

/** The kind of price that this customer has. It decides in which units his prices are stored. */
export function pricedAs(order: Priced) {
  if (!isLease(order)) return 'sale';
  if (order.intentionType === 'SHARE') return 'seat';
  return order.requirementTypeEnum === 'FACTORY' ? 'factory' : 'lease';
}

const yuan = {
  /** 万元, and 万元 for each ㎡. */
  sale: { total: 10_000, unit: 10_000 },
  /** 元 a month, and 元 a month for each seat. */
  seat: { total: 1, unit: 1 },
  /** 万元 a month, but 元 a day for each ㎡. */
  factory: { total: 10_000, unit: 30 },
  /** 元 a month, and 元 a month for each ㎡. */
  lease: { total: 1, unit: 1 },
};

/** What one stored unit of the customer's totals and unit prices is worth in 元 (a month, if he rents). */
export const yuanIn = (order: Priced) => yuan[pricedAs(order)];

const unitPrices = {
  seat: { form: '元/位/月', row: '元/位月', detail: '元/位·月' },
  factory: { form: '元/㎡/天', row: '元/m²·天', detail: '元/平·天' },
  lease: { form: '元/㎡/月', row: '元/m²·月', detail: '元/平·月' },
  sale: { form: '万元/㎡', row: '万元/平', detail: '万元/平' },
};

const totals = { sale: '万元', factory: '万元/月', seat: '元/月', lease: '元/月' };

/** The unit of a customer's prices, both in the form and on the server. */
export function priceUnit(order: Priced, kind: 'total' | 'unit', style: 'row' | 'detail' | 'form' = 'form') {
  const price = pricedAs(order);
  return kind === 'total' ? totals[price] : unitPrices[price][style];
}
