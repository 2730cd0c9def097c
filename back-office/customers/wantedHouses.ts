import type { BusinessSegment, RequirementType } from '../../app/domain/customers/customers.ts';
import type { ActualUse } from '../../app/domain/houses/houses.ts';

/** The use of a house that suits what the customer looks for. */
export const uses: Partial<Record<RequirementType, ActualUse>> = {
  GARDEN: 'BUILDING',
  SHOP: 'SHOP',
  FACTORY: 'FACTORY',
};

/** Whether the customer wants to buy; otherwise he rents. */
export const buys = (segment?: BusinessSegment | null) => /^(SALE|TRANSACTION)/.test(segment ?? '');
