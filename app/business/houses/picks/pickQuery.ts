import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import type { HouseFilter } from '../filters/houseFilter';
import { houseListQuery } from '../filters/houseQuery';

/** What is looked for by name. Each list holds one id at most, and an empty one narrows nothing. */
export type SearchKeys = Partial<Record<'gardenIds' | 'buildingIds' | 'websiteIds', readonly string[]>>;

/** What a list asks for from which houses are picked for a customer: only those that he can still have. */
export const pickQuery = (filter: HouseFilter, kind: HouseKind, searchParams: SearchKeys) =>
  houseListQuery(filter, {
    ...kind,
    pageType: 'house',
    roomStatusEnums: [kind.leaseTypeEnum === 'SALE' ? 'SALE' : 'RENT'],
    searchParams,
    // Whom a house is kept up by doesn't matter to the customer.
    isPrimaryAgent: false,
  });
