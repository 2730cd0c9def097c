import { yuanIn } from '../../app/domain/customers/customerPrices.ts';
import type {
  BusinessSegment,
  IntentionType,
  RequirementType,
} from '../../app/domain/customers/customers.ts';
import { cities } from '../geography/cities.ts';
import { type Garden, shortName } from '../geography/gardens.ts';
import { valuesOf } from '../houses/labels.ts';
import { outlets } from '../houses/shared-offices/outlets.ts';
import { priceOf } from '../houses/stock/measures.ts';
import { sites } from '../houses/stock/sites.ts';
import type { FieldDice } from '../invention/dice.ts';
import { buys, uses } from './wantedHouses.ts';

type Kind = [BusinessSegment, RequirementType, IntentionType | null];

/** What customers look for, in turn: mostly offices to let. */
const kinds: Kind[] = [
  ['LEASE', 'GARDEN', 'NORMAL'],
  ['LEASE', 'GARDEN', 'SHARE'],
  ['LEASE', 'SHOP', 'NORMAL'],
  ['LEASE', 'GARDEN', 'NORMAL'],
  ['TRANSACTION', 'GARDEN', null],
  ['LEASE', 'FACTORY', 'NORMAL'],
  ['LEASE', 'GARDEN', 'NORMAL'],
  ['TRANSACTION', 'SHOP', null],
  ['LEASE', 'GARDEN', 'NORMAL'],
  ['RENT_NEW_HOUSE', 'GARDEN', null],
  ['LEASE', 'GARDEN', 'SHARE'],
  ['SALE_FACTORY', 'FACTORY', null],
  ['SALE_NEW_HOUSE', 'GARDEN', null],
];

const sizes = [
  [20, 50],
  [50, 100],
  [100, 200],
  [200, 300],
  [300, 500],
  [500, 1000],
  [1200, 3000],
];

const rounded = (value: number) => Number(value.toPrecision(2));

const noRange = { minTotalRent: null, maxTotalRent: null, minUnitRent: null, maxUnitRent: null };

/** Some customers have said a total and a price for each ㎡, some only the latter, some neither. */
function priceRange(dice: FieldDice, unit: number, [least, most]: number[]) {
  const known = dice('price').pick(['both', 'both', 'both', 'both', 'both', 'unit', 'none']);
  if (known === 'none') return noRange;
  const [low, high] = [rounded(unit * 0.8), rounded(unit * 1.2)];
  const unitRange = { ...noRange, minUnitRent: low, maxUnitRent: high };
  if (known === 'unit') return unitRange;
  return {
    ...unitRange,
    minTotalRent: rounded(low * least),
    maxTotalRent: most > 0 ? rounded(high * most) : null,
  };
}

function placeWanted(dice: FieldDice, garden: Garden) {
  const exactness = dice('place').pick(['any', 'region', 'area', 'area', 'area', 'garden', 'garden']);
  const isAnywhere = exactness === 'any';
  const isInRegion = isAnywhere || exactness === 'region';
  const gardens = exactness === 'garden' ? [{ id: garden.gardenId, name: shortName(garden) }] : [];
  return {
    intentionCityId: cities.find(({ code }) => code === garden.cityCode)!.id,
    intentionCityCode: garden.cityCode,
    intentionCityName: garden.cityName,
    intentionRegionIds: isAnywhere ? '不限' : garden.regionId,
    intentionRegionNames: isAnywhere ? '不限' : garden.regionName,
    intentionBusinessAreaIds: isInRegion ? '不限' : garden.businessAreaId,
    intentionBusinessAreaNames: isInRegion ? '不限' : garden.businessAreaName,
    intentionGardenIds: gardens.map(({ id }) => id).join(','),
    intentionGardenNames: gardens.map(({ name }) => name).join(','),
    gardens,
  };
}

type Bound = `${'min' | 'max'}${'WorkStation' | 'Area'}` | keyof typeof noRange;

type Wish = ReturnType<typeof placeWanted> &
  Record<'intentionWebsiteIds' | 'intentionWebsiteNames', string> &
  Record<Bound, number | null>;

/** Shared offices are looked for by seats and outlet, everything else by ㎡ and building. */
function sharedOffice(dice: FieldDice): Wish {
  const outlet = dice('outlet').pick(outlets);
  const seats = dice('seats').pick([
    [1, 4],
    [4, 10],
    [10, 20],
    [20, 50],
  ]);
  const seat = Math.round((outlet.garden.rentLevel * dice('seat').between(6, 10)) / 50) * 50;
  const wantsOutlet = dice('wantsOutlet').chance(0.5);
  return {
    ...placeWanted(dice, outlet.garden),
    intentionGardenIds: '',
    intentionGardenNames: '',
    gardens: [],
    intentionWebsiteIds: wantsOutlet ? outlet.websiteId : '',
    intentionWebsiteNames: wantsOutlet ? outlet.websiteName : '',
    minWorkStation: seats[0],
    maxWorkStation: seats[1],
    minArea: null,
    maxArea: null,
    ...priceRange(dice, seat, seats),
  };
}

function building(dice: FieldDice, segment: BusinessSegment, requirement: RequirementType): Wish {
  const { garden, tower } = dice('site').pick(
    sites.filter((site) => site.tower.actualUse === uses[requirement]),
  );
  const [least, most] = dice('size').pick(requirement === 'FACTORY' ? sizes.slice(4) : sizes);
  const size = [least, dice('open').chance(0.15) ? -1 : most];
  const { unitPrice } = priceOf(dice, buys(segment) ? 'SALE' : 'RENT', tower, garden, least);
  const kind = { businessSegmentsEnum: segment, requirementTypeEnum: requirement };
  const yuan = yuanIn(kind);
  const prices = priceRange(dice, unitPrice, size);
  const inUnits = (price: number | null, worth: number) => price && Number(rounded(price / worth).toFixed(2));
  return {
    ...placeWanted(dice, garden),
    intentionWebsiteIds: '',
    intentionWebsiteNames: '',
    minWorkStation: null,
    maxWorkStation: null,
    minArea: size[0],
    maxArea: size[1],
    minTotalRent: inUnits(prices.minTotalRent, yuan.total),
    maxTotalRent: inUnits(prices.maxTotalRent, yuan.total),
    minUnitRent: inUnits(prices.minUnitRent, yuan.unit),
    maxUnitRent: inUnits(prices.maxUnitRent, yuan.unit),
  };
}

export function openDemand(dice: FieldDice, index: number) {
  const [businessSegmentsEnum, requirementTypeEnum, intentionType] = kinds[index % kinds.length];
  return {
    businessSegmentsEnum,
    requirementTypeEnum: requirementTypeEnum as RequirementType | null,
    intentionType,
    ...(intentionType === 'SHARE'
      ? sharedOffice(dice)
      : building(dice, businessSegmentsEnum, requirementTypeEnum)),
    roomDecorationEnum: dice('decorated').chance(0.6)
      ? dice('decoration').pick(valuesOf.roomDecorationEnum)
      : null,
  };
}
