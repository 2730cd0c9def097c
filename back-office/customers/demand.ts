import { yuanIn } from '../../app/domain/customers/customerPrices.ts';
import type {
  BusinessSegment,
  IntentionType,
  RequirementType,
} from '../../app/domain/customers/customers.ts';
import { cities, homeCity } from '../geography/cities.ts';
import { type Garden, gardens, shortName } from '../geography/gardens.ts';
import type { Outlet } from '../houses/shared-offices/outlets.ts';
import type { FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { idOf, isProduct, type Kind, kindFor, type Room, wasOffered } from '../viewings/rooms.ts';
import { uses, wantsNew } from './wantedHouses.ts';

type Sought = [segment: BusinessSegment, requirement: RequirementType, intention: IntentionType | null];

/** What customers look for, in turn: mostly offices to let. */
const kinds: Sought[] = [
  ['LEASE', 'GARDEN', 'NORMAL'],
  ['SALE_NEW_HOUSE', 'GARDEN', null],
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
  ['LEASE', 'GARDEN', 'SHARE'],
];

/** In ㎡, and in seats. */
const sizes = [
  [10, 50],
  [50, 100],
  [100, 200],
  [200, 300],
  [300, 500],
  [500, 1000],
  [1000, 3000],
];
const seats = [
  [1, 4],
  [4, 10],
  [10, 20],
  [20, 50],
];

/** What he has in mind when he calls. The wish is drawn around it, so that the office has something for him. */
type Example = {
  garden: Garden;
  outlet?: Outlet;
  /** The smallest and the largest size that would do, -1 for any */
  size: readonly number[];
  /** In 元 for each ㎡ or seat; 0 for what is still being built */
  unitPrice: number;
  decoration: string | null;
};

/** The largest house that anybody looks for. */
export const LARGEST = sizes.at(-1)![1];

const sizeAround = (size: number, ranges: number[][]) => ranges.find(([, largest]) => size <= largest)!;

const exampleOf = (room: Room): Example =>
  isProduct(room)
    ? {
        garden: room.garden,
        outlet: room.outlet,
        size: sizeAround(room.stationAmount, seats),
        unitPrice: room.minUnitPrice ?? 0,
        decoration: null,
      }
    : {
        garden: room.garden,
        size: sizeAround(room.coveredArea, sizes),
        unitPrice: room.unitPrice,
        // Nobody looks for a house that is still being done up.
        decoration: room.roomDecorationEnum === 'DECORATING' ? null : room.roomDecorationEnum,
      };

/** Something that was on the market when he called and still is, or that is still being built. */
function findExample(office: Pick<Office, 'houses'>, dice: FieldDice, wish: Kind, cameIn: number): Example {
  if (wantsNew(wish.businessSegmentsEnum)) {
    const garden = dice('site').pick(gardens.filter(({ opening }) => opening));
    return { garden, size: dice('size').pick(sizes.slice(2)), unitPrice: 0, decoration: null };
  }
  const now = Date.now();
  const rooms = kindFor(office, wish).filter(
    (room) => wasOffered(room, cameIn, now) && (isProduct(room) || room.coveredArea <= LARGEST),
  );
  // Each has a throw of its own, so that one more house changes hardly any wish.
  const throws = rooms.map((room) => dice(`likes ${idOf(room)}`).between(0, 1e9));
  return exampleOf(rooms[throws.indexOf(Math.min(...throws))]);
}

/** Whoever is open to almost anything sees much, and gets a long plan. */
const anything: Example = {
  garden: gardens[0],
  size: [50, -1],
  unitPrice: gardens[0].rentLevel,
  decoration: null,
};

const rounded = (value: number) => Number(value.toPrecision(2));

const noRange = { minTotalRent: null, maxTotalRent: null, minUnitRent: null, maxUnitRent: null };

/** Some customers have said a total and a price for each ㎡, some only the latter, some neither. */
function priceRange(dice: FieldDice, unit: number, [least, most]: number[]) {
  const known = dice('price').pick(['both', 'both', 'both', 'both', 'both', 'unit', 'none']);
  if (!unit || known === 'none') return noRange;
  const [low, high] = [rounded(unit * 0.8), rounded(unit * 1.2)];
  const unitRange = { ...noRange, minUnitRent: low, maxUnitRent: high };
  if (known === 'unit') return unitRange;
  return {
    ...unitRange,
    minTotalRent: rounded(low * least),
    // A budget ends somewhere, even if the size doesn't.
    maxTotalRent: rounded(high * (most > 0 ? most : least * 3)),
  };
}

const exactness = ['any', 'region', 'area', 'area', 'area', 'garden', 'garden'] as const;

function placeWanted(exact: (typeof exactness)[number], garden: Garden) {
  const isInRegion = exact === 'any' || exact === 'region';
  const isAnywhere = exact === 'any' && garden.cityCode === homeCity;
  const gardens = exact === 'garden' ? [{ id: garden.gardenId, name: shortName(garden) }] : [];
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

/** The kind of customer who has rented this. */
function kindOf(room: Room): Sought {
  if (isProduct(room)) return ['LEASE', 'GARDEN', 'SHARE'];
  const wanted = Object.keys(uses) as (keyof typeof uses)[];
  return ['LEASE', wanted.find((requirement) => uses[requirement] === room.actualUseEnum)!, 'NORMAL'];
}

type Call = {
  index: number;
  cameIn: number;
  /** What he has rented since. */
  rented?: Room;
  /** He is open to almost anything. */
  isOpen: boolean;
};

/** Shared offices are looked for by seats and outlet, everything else by ㎡ and building. */
export function openDemand(
  office: Pick<Office, 'houses'>,
  dice: FieldDice,
  { index, cameIn, rented, isOpen }: Call,
) {
  const kind = rented ? kindOf(rented) : kinds[index % kinds.length];
  const [businessSegmentsEnum, requirementTypeEnum, intentionType] = kind;
  const wish = { businessSegmentsEnum, requirementTypeEnum, intentionType };
  const example = rented ? exampleOf(rented) : isOpen ? anything : findExample(office, dice, wish, cameIn);
  const { garden, outlet, unitPrice, decoration } = example;
  const [least, most] = example.size;
  const size = [least, !outlet && dice('open').chance(0.15) ? -1 : most];
  const yuan = yuanIn(wish);
  const prices = priceRange(dice, unitPrice, size);
  const inUnits = (price: number | null, worth: number) => price && Number(rounded(price / worth).toFixed(2));
  const wanted = outlet && dice('wantsOutlet').chance(0.5) ? outlet : null;
  return {
    ...wish,
    requirementTypeEnum: requirementTypeEnum as RequirementType | null,
    ...placeWanted(isOpen ? 'any' : dice('place').pick(exactness), garden),
    ...(outlet && { intentionGardenIds: '', intentionGardenNames: '', gardens: [] }),
    intentionWebsiteIds: wanted?.websiteId ?? '',
    intentionWebsiteNames: wanted?.websiteName ?? '',
    minWorkStation: outlet ? size[0] : null,
    maxWorkStation: outlet ? size[1] : null,
    minArea: outlet ? null : size[0],
    maxArea: outlet ? null : size[1],
    minTotalRent: inUnits(prices.minTotalRent, yuan.total),
    maxTotalRent: inUnits(prices.maxTotalRent, yuan.total),
    minUnitRent: inUnits(prices.minUnitRent, yuan.unit),
    maxUnitRent: inUnits(prices.maxUnitRent, yuan.unit),
    roomDecorationEnum: dice('decorated').chance(0.4) ? decoration : null,
  };
}
