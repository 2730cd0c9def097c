import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import type { HouseFilter } from '../filters/houseFilter';
import { houseListQuery } from '../filters/houseQuery';

/** Ids that were found by name. Each list has one id at most, and an empty list doesn't filter. */
export type SearchKeys = Partial<Record<'gardenIds' | 'buildingIds' | 'websiteIds', readonly string[]>>;

/** The query for lists from which rooms are chosen for a customer. They only show rooms on the market. */
export const pickQuery = (filter: HouseFilter, kind: HouseKind, searchParams: SearchKeys) =>
  houseListQuery(filter, {
    ...kind,
    pageType: 'house',
    roomStatusEnums: [kind.leaseTypeEnum === 'SALE' ? 'SALE' : 'RENT'],
    searchParams,
    // For a customer it doesn't matter whether a house is a primary agent's.
    isPrimaryAgent: false,
  });
