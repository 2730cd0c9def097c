import type { BusinessSegment, RequirementType } from '../../app/domain/customers/customers.ts';
import type { ActualUse } from '../../app/domain/houses/houses.ts';

/** The houses that a customer means. */
export const uses: Partial<Record<RequirementType, ActualUse>> = {
  GARDEN: 'BUILDING',
  SHOP: 'SHOP',
  FACTORY: 'FACTORY',
};

/** Whether the customer wants to buy. The others rent. */
export const buys = (segment?: BusinessSegment | null) => /^(SALE|TRANSACTION)/.test(segment ?? '');
