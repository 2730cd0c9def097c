import type { ShareRoomType } from '../houseRecords.ts';

export type OutletListQuery = {
  regionId: string;
  businessAreaId: string;
  lineId: string;
  metroStationIds: readonly string[];

  shareRoomTypeEnum: ShareRoomType | '';
  customWay: 'AREA' | 'STATION' | '';
  minOpenStationAmount: number;
  maxOpenStationAmount: number;
  minPrivateStationAmount: number;
  maxPrivateStationAmount: number;
  patternOffice: string;
  minCustomizableStationAmount: number;
  maxCustomizableStationAmount: number;
  customIntervalMin: number;
  customIntervalMax: number;

  minPrice: number;
  maxPrice: number;
  minUnitPrice: number;
  maxUnitPrice: number;

  /** Only outlets with a product that has the platform's own price. */
  vmrUnitPrice: boolean;
  /** Kinds of rooms that the tenants share. */
  shareOfficeAreas: readonly string[];
  websiteSortEnum: OutletSort;

  /** A building or brand that was searched by name. */
  gardenId: string;
  brandId: string;
};

/** Orders by the number of free seats. */
export type OutletSort = keyof typeof outletSorts;

export const outletSorts = {
  DEFAULT_SORT: '默认排序',
  MIN_TO_MAX_STORAGE_STATION: '可租工位量从低到高',
  MAX_TO_MIN_STORAGE_STATION: '可租工位量从高到低',
};

/** Filters for the products of one outlet. */
export type OutletListingQuery = {
  websiteId: string;
  type: ShareRoomType | '';
  minPrice: number;
  maxPrice: number;
  minUnitPrice: number;
  maxUnitPrice: number;
  havingVmrUnitPrice: boolean;
  shareRoomForWebsiteDetailSortEnum: ListingSort;
};

export type ListingSort = keyof typeof listingSorts;

export const listingSorts = {
  DEFAULT_SORT: '默认排序',
  MIN_TO_MAX_STORAGE_STATION: '容纳工位从低到高',
  MAX_TO_MIN_STORAGE_STATION: '容纳工位从高到低',
  MIN_TO_MAX_UNIT_PRICE: '单价从低到高',
  MAX_TO_MIN_UNIT_PRICE: '单价从高到低',
  MIN_TO_MAX_PRICE: '总价从低到高',
  MAX_TO_MIN_PRICE: '总价从高到低',
};
