/*
 * Counts houses by place for the filters of the lists: by tower, by business area and for a whole
 * region. The numbers come from `findHouses`, so they include only houses that the broker may see;
 * business centres and shared offices are counted by their own searches. `areasWith` walks through
 * the areas of a region and leaves the counting to the function it is given. `housesFor` supplies
 * that function for houses, and `inAll` adds up its results.
 */
import { type Answers, type Queried, withRight } from '../answers.ts';
import { centresIn } from '../gardens/centres.ts';
import { businessAreas, cities } from '../geography/cities.ts';
import { gardens, shortName } from '../geography/gardens.ts';
import type { Wanted } from './lists/matches.ts';
import { findHouses, maintaining } from './lists/pages.ts';
import { findProducts } from './shared-offices/products.ts';
import type { House } from './stock/house.ts';

type Towers = Queried<'/security/garden/garden/buildingTotalAmount'>;

/** Towers of the buildings. If there are several buildings, each tower's name begins with its building's. */
const towers = (ask: Towers) => {
  // A single `gardenId` becomes a list of one, so the rest handles both kinds of request alike.
  const { gardenId, gardenIds = [gardenId], actualUseEnum } = ask.query;
  const houses = findHouses(ask, { gardenIds, actualUseEnum });
  // Only the older lists send a single building. Their counts are of houses to let.
  const counted = gardenId ? houses.filter(isToLet(ask)) : houses;
  // A tower stays if any house was found in it, even if `counted` has none there. With two houses
  // for sale and none to let, an older list gets the tower with 0.
  return gardens
    .filter(({ gardenId }) => gardenIds.includes(gardenId))
    .flatMap((garden) =>
      garden.towers.map(({ id, name }) => ({
        id,
        name: gardenIds.length > 1 ? `${shortName(garden)}${name}` : name,
        more: counted.filter(({ tower }) => tower.id === id).length,
      })),
    )
    .filter(({ id }) => houses.some(({ tower }) => tower.id === id));
};

/**
 * The state falls back on RENT. Only the text 'false' in `operation` narrows the count to houses
 * that this broker brought in.
 */
const isToLet =
  ({ query, person }: Towers) =>
  ({ leaseTypeEnum, roomStatusEnum, expandId }: House) =>
    leaseTypeEnum === 'RENT' &&
    roomStatusEnum === (query.roomStatusEnum ?? 'RENT') &&
    (query.operation !== 'false' || expandId === person.id);

type Counted = Queried<'/security/room/room/selectRegionRoomAmountByRegionId'>;

/** The region's business areas, each with its number of houses. */
const areasWith = (count: (ask: Counted, businessAreaId: string) => number) => (ask: Counted) =>
  businessAreas
    .filter(({ regionId }) => regionId === String(ask.query.regionId))
    .map((area) => ({ ...area, more: count(ask, area.id) }));

/**
 * Spread into a query, or used as a whole one for the cities below.
 */
const mine = { roomRolesEnums: ['MY_EXPAND_ROOM'] };

/** Without a use, lists show offices, and so the numbers are of these. */
const housesFor = (lease: string, fixed: Wanted = {}) =>
  areasWith((ask, id) => {
    // The lease type also names the state of houses on the market, so it serves as the default
    // state.
    const { actualUseEnum = 'BUILDING', roomStatusEnum = lease, roomKivPageTypeEnum } = ask.query;
    // Here the number is of centres, not of the houses in them.
    if (roomKivPageTypeEnum === 'BUSINESS_CENTER_TYPE')
      return centresIn(ask, { businessAreaIds: [id], actualUseEnum }).length;
    // `fixed` comes last and so replaces fields of the same name. The area is always the one being
    // counted, whatever the request holds.
    const query = {
      businessAreaIds: [id],
      leaseTypeEnum: lease,
      actualUseEnum,
      roomStatusEnums: [roomStatusEnum],
      ...(ask.query.operation === 'false' && mine),
      ...fixed,
    };
    return findHouses(ask, query).length;
  });

/**
 * Areas with 3, 0 and 4 houses give 7, and a region without business areas gives 0. It runs the
 * same count as the list of areas, so the total agrees with its parts.
 */
const inAll = (count: ReturnType<typeof housesFor>) => (ask: Counted) =>
  count(ask).reduce((total, { more }) => total + more, 0);

export const placeAnswers: Answers = {
  'GET /security/garden/garden/buildingTotalAmount': withRight('KIV_ROOM_SELECT', towers),
  'GET /security/garden/garden/buildingMyMaintainTotalAmount': towers,
  /** Cities where the broker has houses of his own. */
  'GET /security/room/room/queryForMaintainCities'(ask) {
    // Codes may repeat, but each city comes once and in the order of `cities`, because the cities
    // are filtered and not the codes.
    const codes = findHouses(ask, mine).map(({ garden }) => garden.cityCode);
    return cities.filter(({ code }) => codes.includes(code));
  },
  'GET /security/room/room/selectRegionRoomAmountByRegionId': housesFor('RENT'),
  'GET /security/room/room/getRegionRoomTotalAmount': inAll(housesFor('RENT')),
  'GET /security/room/room/selectMyMaintainRegionRoomAmountByRegionId': housesFor('RENT', maintaining),
  'GET /security/room/room/getMyMaintainRegionRoomTotalAmount': inAll(housesFor('RENT', maintaining)),
  'GET /security/room/saleRoom/selectRegionSaleRoomAmountByRegionId': housesFor('SALE'),
  'GET /security/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId': areasWith(
    (ask, id) => findProducts(ask, { businessAreaIds: [id] }).length,
  ),
};
