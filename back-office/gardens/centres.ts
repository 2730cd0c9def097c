/*
 * Makes business centres out of the houses to let, as they have no stock of their own. `centresIn`
 * searches twice: the search with the caller's filters decides which gardens appear, and the one
 * without them supplies the figures. Only then are the centre's id and the keyword compared and
 * the list sorted, because these concern the finished centre and not a single room.
 */
import type { CentreSort } from '../../app/domain/filters/sorts.ts';
import type { CentreRecord } from '../../app/domain/houses/olderLists.ts';
import type { Asker, Fields } from '../answers.ts';
import { gardens, shortName, stationsNear } from '../geography/gardens.ts';
import { findHouses } from '../houses/lists/pages.ts';
import type { House } from '../houses/stock/house.ts';
import { entryIn } from '../tables/entries.ts';
import { isPartOf } from '../tables/matching.ts';
import { picturesOf } from './garden.ts';

/** ㎡ for each workstation. Its rent is that of so many ㎡. */
const SEAT = 10;
/**
 * A `unitPrice` of 120 makes 1200 for a workstation.
 */
export const seatRent = ({ unitPrice }: House) => unitPrice * SEAT;

/** Business centres let only the offices of a building. */
export const isInCentre = ({ actualUseEnum }: House) => actualUseEnum === 'BUILDING';

/**
 * The list is sorted by rising value, so the minus sign puts the greatest first: 1500 and 1200
 * become -1500 and -1200.
 */
const orders: Record<Exclude<CentreSort, 'DEFAULT_SORT'>, (centre: CentreRecord) => number> = {
  MIN_TO_MAX_UNIT_PRICE: ({ minUnitRent }) => minUnitRent!,
  MAX_TO_MIN_UNIT_PRICE: ({ maxUnitRent }) => -maxUnitRent!,
  MIN_TO_MAX_COVERED_AREA: ({ minCoveredArea }) => minCoveredArea!,
  MAX_TO_MIN_COVERED_AREA: ({ maxCoveredArea }) => -maxCoveredArea!,
};

/**
 * Business centres let workstations. Each building with offices to let has one, whose id is the building's
 * with a "C" before it. Filters find the centres with a fitting room; the figures are those of the whole
 * centre, as its own list shows them.
 */
export function centresIn(ask: Asker, query: Fields): CentreRecord[] {
  // What is named here is dealt with below and kept from the search for houses; the remaining
  // filters go on to it.
  const { businessCenterId, minStationPrice, maxStationPrice, keyword, roomKivSortEnum, ...wanted } = query;
  const order = entryIn(orders, roomKivSortEnum);
  // The fixed fields come after the caller's, so a query cannot bring in houses for sale.
  const roomsFor = (filter: Fields) =>
    findHouses(ask, { ...filter, leaseTypeEnum: 'RENT', roomStatusEnums: ['RENT'] }).filter(isInCentre);
  const rooms = roomsFor({});
  // One fitting room is enough for its garden. An empty limit becomes 0 or `Infinity`: with only a
  // minimum of 1000, a room at 1200 passes and one at 900 does not.
  const found = new Set(
    roomsFor(wanted)
      .filter(
        (house) =>
          seatRent(house) >= Number(minStationPrice || 0) &&
          seatRent(house) <= Number(maxStationPrice || Infinity),
      )
      .map((house) => house.garden.gardenId),
  );
  const centres = gardens.flatMap((garden) => {
    // Gardens without a fitting room leave here, before `Math.min` could turn an empty list into
    // `Infinity`.
    if (!found.has(garden.gardenId)) return [];
    // Taken from the unfiltered rooms: a filter that fits only one room of 100㎡ still shows the
    // centre's full range of areas.
    const inside = rooms.filter((house) => house.garden.gardenId === garden.gardenId);
    const [station] = stationsNear(garden);
    const rents = inside.map(seatRent);
    const areas = inside.map(({ coveredArea }) => coveredArea);
    return {
      businessCenterId: `C${garden.gardenId}`,
      businessCenterName: `${shortName(garden)}商务中心`,
      roomRentTypeEnum: 'BUSINESS_AREA',
      gardenId: garden.gardenId,
      gardenName: garden.gardenName,
      cityCode: garden.cityCode,
      gardenLatitude: garden.latitude,
      gardenLongitude: garden.longitude,
      regionName: garden.regionName,
      businessAreaName: garden.businessAreaName,
      imgUrl: picturesOf(garden)[0]?.imgUrl ?? '',
      roomAmount: inside.length,
      minUnitRent: Math.min(...rents),
      maxUnitRent: Math.max(...rents),
      minCoveredArea: Math.min(...areas),
      maxCoveredArea: Math.max(...areas),
      distance: station ? JSON.stringify({ uid: station.metroStationId, name: station.name }) : '',
    } satisfies CentreRecord;
  });
  const named = centres.filter(
    (centre) =>
      (!businessCenterId || centre.businessCenterId === businessCenterId) &&
      isPartOf(`${centre.businessCenterName}${centre.gardenName}`, keyword),
  );
  // Without a known order the centres stay in the order of `gardens`, and so do those with equal
  // values.
  return order ? named.toSorted((one, other) => order(one) - order(other)) : named;
}
