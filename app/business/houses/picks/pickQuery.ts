import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import type { HouseFilter } from '../filters/houseFilter';
import { houseListQuery } from '../filters/houseQuery';

/** Ids that were found by name. Each list has one id at most, and an empty list doesn't filter. */
export type SearchKeys = Partial<Record<'gardenIds' | 'buildingIds' | 'websiteIds', readonly string[]>> & {
  /** The customer's city. It counts until a region or a metro line is chosen. */
  cityCode?: string | null;
};

/** The query for lists from which rooms are chosen for a customer. They only show rooms on the market. */
export const pickQuery = (filter: HouseFilter, kind: HouseKind, { cityCode, ...found }: SearchKeys) =>
  houseListQuery(filter, {
    ...kind,
    pageType: 'house',
    roomStatusEnums: [kind.leaseTypeEnum === 'SALE' ? 'SALE' : 'RENT'],
    searchParams: filter.position.children?.length ? found : { cityCode, ...found },
    // For a customer it doesn't matter whether a house is a primary agent's.
    isPrimaryAgent: false,
  });
