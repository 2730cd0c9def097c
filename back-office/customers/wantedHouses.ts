import type { BusinessSegment, RequirementType } from '../../app/domain/customers/customers.ts';
import type { ActualUse } from '../../app/domain/houses/houses.ts';
import { entryIn } from '../tables/entries.ts';

/** The use of a house that suits what the customer looks for. */
export const uses: Partial<Record<RequirementType, ActualUse>> = {
  GARDEN: 'BUILDING',
  SHOP: 'SHOP',
  FACTORY: 'FACTORY',
};

const buyers: Record<BusinessSegment, boolean> = {
  LEASE: false,
  TRANSACTION: true,
  NEW_HOUSE: false,
  RENT_NEW_HOUSE: false,
  SALE_NEW_HOUSE: true,
  RENT_SHOP: false,
  SALE_SHOP: true,
  RENT_FACTORY: false,
  SALE_FACTORY: true,
};

/** Whether the customer wants to buy; otherwise he rents. */
export const buys = (segment?: BusinessSegment | null) => !!entryIn(buyers, segment);

/** Whether he wants a house in a building that is still being sold or let by its developer. The office has none. */
export const wantsNew = (segment?: BusinessSegment | null) => !!segment?.includes('NEW_HOUSE');
