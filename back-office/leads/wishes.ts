/*
 * Turns what a customer looked at into the fields of a lead: a house, a product or outlet of
 * shared offices, or a whole garden. Each kind starts from placeOf for city, region and garden,
 * then adds its own demand, size and price. Shared offices and gardens count as leased offices,
 * while a house is classed by its use and by whether it is for sale.
 */
import type { ClueRecord } from '../../app/domain/leads/leads.ts';
import { cities } from '../geography/cities.ts';
import { type Garden, shortName } from '../geography/gardens.ts';
import type { Outlet } from '../houses/shared-offices/outlets.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import type { House } from '../houses/stock/house.ts';

/** What a lead says of the customer's wishes, taken from what he looked at. */
export type Wish = Partial<ClueRecord>;

/**
 * The garden's city code must be among the cities, or reading the id throws.
 */
export const placeOf = (garden: Garden): Wish => ({
  cityId: cities.find(({ code }) => code === garden.cityCode)!.id,
  cityCode: garden.cityCode,
  cityName: garden.cityName,
  regionId: garden.regionId,
  regionName: garden.regionName,
  businessId: garden.businessAreaId,
  businessAreaName: garden.businessAreaName,
  gardenId: garden.gardenId,
  gardenName: shortName(garden),
});

/**
 * For each use: the demand type, then the business segment to let and the one for sale.
 */
const uses = {
  BUILDING: ['BUILDING', 'LEASE', 'TRANSACTION'],
  LIVINGBUILDING: ['BUILDING', 'LEASE', 'TRANSACTION'],
  SHOP: ['SHOP', 'RENT_SHOP', 'SALE_SHOP'],
  FACTORY: ['FACTORY', 'RENT_FACTORY', 'SALE_FACTORY'],
} as const;

/**
 * A shop for rent becomes SHOP with RENT_SHOP, one for sale SHOP with SALE_SHOP. A factory to let
 * at a unit price of 20 gets 20 / 30 = 0.67 as its price; toFixed gives a string, so Number turns
 * it back.
 */
export function houseWish({ roomId, garden, tower, ...house }: House): Wish {
  const [demandType, toLet, forSale] = uses[house.actualUseEnum];
  const isSale = house.leaseTypeEnum === 'SALE';
  return {
    ...placeOf(garden),
    roomId,
    buildingId: tower.id,
    title: `${shortName(garden)}${tower.name} ${house.coveredArea}㎡`,
    demandType,
    requirementTypeEnum: demandType,
    businessSegmentsEnum: isSale ? forSale : toLet,
    leaseTypeEnum: house.leaseTypeEnum,
    area: house.coveredArea,
    // The rent of factories is given for a day.
    minPrice:
      demandType === 'FACTORY' && !isSale ? Number((house.unitPrice / 30).toFixed(2)) : house.unitPrice,
    decoration: house.roomDecorationEnum,
  };
}

const shared = {
  demandType: 'BUILDING',
  requirementTypeEnum: 'BUILDING',
  businessSegmentsEnum: 'LEASE',
} as const;

const outletOf = ({ websiteId, websiteName }: Outlet): Wish => ({
  ...shared,
  webSiteId: websiteId,
  webSiteName: websiteName,
  leaseTypeEnum: 'SHARE',
});

/** Prices are those of a seat. */
export const productWish = ({ shareRoomId, outlet, ...product }: Product): Wish => ({
  ...placeOf(outlet.garden),
  ...outletOf(outlet),
  roomId: shareRoomId,
  title: `${outlet.websiteName} ${product.name}`,
  area: Math.max(product.stationAmount, 1) * 5,
  minWorkStation: product.stationAmount || 1,
  maxWorkStation: product.stationAmount || 1,
  minPrice: product.minUnitPrice ?? null,
  maxPrice: product.maxUnitPrice ?? null,
});

/**
 * No single product was chosen, so the price is a range from the garden's rent level: 100 gives
 * 500 to 1100.
 */
export const outletWish = (outlet: Outlet): Wish => ({
  ...placeOf(outlet.garden),
  ...outletOf(outlet),
  minPrice: outlet.garden.rentLevel * 5,
  maxPrice: outlet.garden.rentLevel * 11,
});

/**
 * A range of 20% around the rent level: 90 gives 72 to 108. The first tower stands for the garden,
 * so there must be one.
 */
export const gardenWish = (garden: Garden): Wish => ({
  ...placeOf(garden),
  ...shared,
  buildingId: garden.towers[0].id,
  leaseTypeEnum: 'RENT',
  minPrice: Math.round(garden.rentLevel * 0.8),
  maxPrice: Math.round(garden.rentLevel * 1.2),
});
