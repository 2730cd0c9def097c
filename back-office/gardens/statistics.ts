/*
 * Condenses the houses of one garden into the figures shown about it. One summary takes the houses
 * on the market, split by lease into rent and sale, and reduces their areas and unit prices to a
 * lowest and a highest value. The other does the same for the products published at outlets. Both
 * read the office's current houses at each call and share the helpers that turn an empty list into
 * null.
 */
import type {
  GardenStatistics,
  GardenWebsiteSummary,
} from '../../app/domain/houses/buildings/gardenRecords.ts';
import type { HouseLease } from '../../app/domain/houses/houses.ts';
import type { Garden } from '../geography/gardens.ts';
import type { Office } from '../office.ts';
import { equipmentOf } from './facts.ts';
import { picturesOf, profileOf } from './garden.ts';

/**
 * Without the check an empty list would give Infinity, as Math.min has nothing to compare.
 */
const least = (values: number[]) => (values.length ? Math.min(...values) : null);
const most = (values: number[]) => (values.length ? Math.max(...values) : null);

export function statisticsOf({ houses }: Office, garden: Garden): GardenStatistics {
  const onMarket = (lease: HouseLease) =>
    houses.list.filter(
      (house) => house.garden.gardenId === garden.gardenId && house.roomStatusEnum === lease,
    );
  const [rent, sale] = [onMarket('RENT'), onMarket('SALE')];
  const areas = (list: typeof rent) => list.map(({ coveredArea }) => coveredArea);
  const prices = (list: typeof rent) => list.map(({ unitPrice }) => unitPrice);
  // At most two pictures are passed on. If there are none, the whole nested block below becomes
  // null, including its counts and prices.
  const images = picturesOf(garden).slice(0, 2);
  // Some values follow from the garden's id: 1008 divides by 8 and is DISABLED, 1001 is ENABLED.
  // The property fee keeps only its leading whole number, and a text without one becomes null, as
  // does a fee of 0.
  return {
    gardenName: garden.gardenName,
    cityCode: garden.cityCode,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
    latitude: garden.latitude,
    longitude: garden.longitude,
    extranetId: `7${garden.gardenId}`,
    extranetRoomStatus: Number(garden.gardenId) % 8 === 0 ? 'DISABLED' : 'ENABLED',
    roomRentTypeEnum: 'NORMAL',

    roomAmount: rent.length,
    minCoveredArea: least(areas(rent)),
    maxCoveredArea: most(areas(rent)),
    minUnitRent: least(prices(rent)),
    maxUnitRent: most(prices(rent)),

    saleRoomAmount: sale.length,
    saleMinCoveredArea: least(areas(sale)),
    saleMaxCoveredArea: most(areas(sale)),
    saleMinUnitRent: least(prices(sale)),
    saleMaxUnitRent: most(prices(sale)),

    gardenExtranentStatisticalInfoVO: images.length
      ? {
          images,
          minPropertyFee: parseInt(profileOf(garden).propertyFee ?? '') || null,
          propFeeTypeDesc: '元/㎡·月',
          bizAirconditionerFeeRemark: equipmentOf(garden.towers[0]).bizAirconditionerFeeRemark,
          rentCount: rent.length,
          beginUnitPrice: least(prices(rent)),
          endUnitPrice: most(prices(rent)),
        }
      : null,
  };
}

export function outletsIn({ houses }: Office, { gardenId }: Garden): GardenWebsiteSummary {
  const products = houses.products.filter(({ garden }) => garden.gardenId === gardenId);
  // A single undefined would turn the minimum or maximum into NaN. A price of 0 is kept.
  const known = (values: (number | undefined)[]) => values.filter((value) => value !== undefined);
  // The set counts an outlet once, however many products of this garden it has.
  return {
    websiteAmount: new Set(products.map(({ outlet }) => outlet.websiteId)).size,
    minPrice: least(known(products.map(({ minPrice }) => minPrice))),
    maxPrice: most(known(products.map(({ maxPrice }) => maxPrice))),
    minUnitPrice: least(known(products.map(({ minUnitPrice }) => minUnitPrice))),
    maxUnitPrice: most(known(products.map(({ maxUnitPrice }) => maxUnitPrice))),
  };
}
