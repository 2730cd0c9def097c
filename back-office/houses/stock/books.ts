import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import { crewOf, type Person } from '../../account/persons.ts';
import { HOUR } from '../../calendar.ts';
import { measuresOf } from '../../gardens/facts.ts';
import { diceFor, diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { openPutRooms, type Pool } from '../claims/putRooms.ts';
import { openLooks } from '../detail/looks.ts';
import { openGuidance } from '../guidance.ts';
import { outlets } from '../shared-offices/outlets.ts';
import { openProduct } from '../shared-offices/product.ts';
import { rentalCompanies } from './companies.ts';
import { type HouseState, type Listing, openHouse } from './house.ts';
import { type Place, placeIn } from './measures.ts';
import { surveyResultOf } from './photos.ts';
import { sites } from './sites.ts';
import { linkTwins } from './twins.ts';

/** How many houses of each use there are, by state. Of those that came in later, each use has a number of its own. */
const amounts: [HouseLease, Partial<Record<HouseState, number | number[]>>][] = [
  ['RENT', { RENT: 125, RENTED: 45, PUBLIC: 42, INFORMATION: 44, INVALID_DATA: 48 }],
  ['SALE', { SALE: 125, SOLD: 44, PUBLIC_SALE: 42, INFORMATION: 45, INVALID_DATA: 48 }],
  ['RENT', { RENT: [9, 10, 8] }],
  ['SALE', { SALE: [3, 2, 1] }],
];

const sitesByUse = [['BUILDING', 'LIVINGBUILDING'], ['SHOP'], ['FACTORY']].map((uses) =>
  sites.filter(({ tower }) => uses.includes(tower.actualUse)),
);

function gatherListings() {
  const listings: Listing[] = [];
  for (const [lease, states] of amounts) {
    for (const [use, suited] of sitesByUse.entries()) {
      for (const [status, amount] of Object.entries(states) as [HouseState, number | number[]][]) {
        const most = typeof amount === 'number' ? amount : amount[use];
        for (let count = 0; count < most; count++) {
          const roomId = String(100_001 + listings.length);
          const site = diceFor(`${roomId} site`).pick(suited);
          listings.push({ roomId, ...site, lease, status, twinId: '' });
        }
      }
    }
  }
  linkTwins(listings);
  return listings;
}

/**
 * Finds a place that no other house has. Only whole floors and towers may be on both sides of the market without being
 * linked. `offered` holds the ㎡ of all rooms on offer on each floor.
 */
function findPlace(
  { roomId, lease, status, tower, twinId }: Listing,
  taken: Set<string>,
  offered: Map<string, number>,
) {
  const dice = diceOf(roomId);
  for (let round = 0; ; round++) {
    const place = placeIn((field) => dice(round ? `${field} ${round}` : field), tower);
    const isRoom = place.roomRentWayEnum === 'ROOM';
    // Whole towers are few. One may have been let before.
    const side = place.roomRentWayEnum === 'BUILDING' ? status : lease;
    const sides = twinId || isRoom ? ['RENT', 'SALE'] : [side];
    const addresses = sides.flatMap((side) => place.floors.map(({ id }) => side + id + place.roomNumber));
    const floor = place.floors[0].id;
    const area = (offered.get(floor) ?? 0) + (isRoom && status === lease ? place.coveredArea : 0);
    if (area > measuresOf(tower).maxStandardArea || addresses.some((address) => taken.has(address))) continue;
    offered.set(floor, area);
    for (const address of addresses) taken.add(address);
    return place;
  }
}

function gatherHouses(staff: Person[]) {
  const places = new Map<string, Place>();
  const taken = new Set<string>();
  const offered = new Map<string, number>();
  const houses = gatherListings().map((listing) => {
    const place = places.get(listing.twinId) ?? findPlace(listing, taken, offered);
    places.set(listing.roomId, place);
    return openHouse(listing, staff, place);
  });
  // In a loop of its own: together the two take half as long again.
  for (const house of houses) Object.assign(house, surveyResultOf(house, staff));
  return houses;
}

/** The last outlet has nothing left to let. */
function gatherProducts(staff: Person[]) {
  return outlets
    .slice(0, -1)
    .flatMap((outlet) =>
      Array.from({ length: 9 }, (_, index) => openProduct(`${outlet.websiteId}${index + 1}`, outlet, staff)),
    );
}

function gather(persons: Person[]) {
  const brokers = crewOf(persons);
  // The first broker is listed three times, so that his own lists are long enough to try.
  const staff = [brokers[0], brokers[0], ...brokers];
  return {
    at: Date.now(),
    // Somewhere else people would have worked at night.
    zone: process.env.TZ,
    houses: gatherHouses(staff),
    products: gatherProducts(staff),
    putRooms: openPutRooms(brokers[0]),
  };
}

// Copied for each office, because inventing the houses takes far longer and each test opens an office.
let stock: ReturnType<typeof gather> | undefined;

const copies = <Thing extends object>(things: Thing[]) => things.map((thing) => ({ ...thing }));

/**
 * All offices share the lists and objects inside the houses. So a change has to replace a field's value,
 * never to alter it.
 */
export function openHouses({ account: { persons } }: Pick<Office, 'account'>) {
  if (!stock || stock.zone !== process.env.TZ || Math.abs(Date.now() - stock.at) > HOUR)
    stock = gather(persons);
  return {
    list: copies(stock.houses),
    products: copies(stock.products),
    putRooms: copies(stock.putRooms),
    /** A copy, because brokers may add companies. */
    rentalCompanies: copies(rentalCompanies),
    /** How many claimed houses each broker hasn't looked at yet, by his id. */
    claimNotices: { [persons[0].id]: { RENT: 2, SALE: 0, ENTRUST: 3 } } as Record<
      string,
      Record<Pool, number>
    >,
    ...openGuidance(),
    ...openLooks(),
  };
}
