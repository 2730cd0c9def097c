/*
 * Answers the back office's lists of houses and counts houses by state. A route sets a lease type
 * and sometimes fixed filters, merges them with the request's query and hands the result to
 * `findHouses`, which keeps the houses that the broker may see and that match. `housePage` then
 * sorts them, cuts out one page and turns its houses into rows. The counts also go through
 * `findHouses` but stop at the number, so lists and counts follow the same rules.
 */
import type { HouseLease, roomStatusFilters } from '../../../app/domain/houses/houses.ts';
import { type Answers, type Asker, page, type Posted, type Queried, withRight } from '../../answers.ts';
import { choicesIn } from '../../tables/matching.ts';
import type { House } from '../stock/house.ts';
import { hasLeft } from '../stock/roles.ts';
import { maySee } from '../whose.ts';
import { listRow } from './listRecord.ts';
import { matches, type Wanted } from './matches.ts';
import { type Order, sorted } from './sorting.ts';

type HouseListAsk = Queried<'/security/room/room/pageRoom'>;

/** The houses that match the query, among those that this broker may see. */
export function findHouses({ office, person }: Asker, query: Wanted) {
  const wanted = choicesIn(query);
  // `maySee` is asked whatever the query holds, so no filter can bring in a house outside the
  // broker's view.
  return office.houses.list.filter((house) => maySee(person, house) && matches(house, wanted, person));
}

/**
 * Without `order` the query's own `roomKivSortEnum` decides. A caller can pass a comparison
 * instead, which `sorted` puts before the usual order.
 */
export function housePage(
  houses: House[],
  { person, query }: HouseListAsk,
  order: string | Order | undefined = query.roomKivSortEnum,
) {
  // Sorting comes before paging: the other way round, each page would be in order only within
  // itself. Rows are made for the houses of this page alone, and the other fields of `found` pass
  // through.
  const found = page(sorted(houses, order), query);
  return { ...found, items: found.items.map((house) => listRow(house, person)) };
}

/**
 * Older lists send no states and mean houses on the market. Without a use they mean offices together with
 * homes that may be used as offices.
 */
const olderQuery = ({ actualUseEnum }: Wanted, lease: HouseLease) => ({
  leaseTypeEnum: lease,
  roomStatusEnums: [lease],
  actualUseEnumList: actualUseEnum ? [actualUseEnum] : ['BUILDING', 'LIVINGBUILDING'],
});

/**
 * Later spreads win: the request's fields replace the defaults, and `fixed` replaces both. So a
 * list of closed houses keeps its states even if the request sends others.
 */
const listOf = (lease: HouseLease, fixed: Wanted = {}) => {
  return (ask: HouseListAsk) => {
    const { query } = ask;
    // If the query names states, only the lease is added. If not, a RENT list asked for the use
    // `SHOP` searches the states `['RENT']` and the uses `['SHOP']`.
    const usual = query.roomStatusEnums ? { leaseTypeEnum: lease } : olderQuery(query, lease);
    return housePage(findHouses(ask, { ...usual, ...query, ...fixed }), ask);
  };
};

/**
 * The order here is the order of the answer, as `stateCounts` maps over it.
 */
const states: Record<HouseLease, (keyof typeof roomStatusFilters)[]> = {
  RENT: ['ALL_ROOM', 'RENT', 'RENTED', 'PUBLIC', 'INFORMATION'],
  SALE: ['ALL_ROOM', 'SALE', 'SOLD', 'PUBLIC_SALE', 'INFORMATION'],
};

/** How many houses are in each state, among those that the list's other filters find. */
function stateCounts(ask: Posted<'/security/room/room/getRoomStatusCount'>) {
  const { rentSaleTypeEnum, rentKivForm, saleKivForm } = ask.body;
  // Any value but SALE, also a missing one, counts as RENT.
  const lease: HouseLease = rentSaleTypeEnum === 'SALE' ? 'SALE' : 'RENT';
  // The rent form goes first if both are sent, and with neither the spread adds nothing. The
  // states stand after the form, so that a state chosen there can't empty the counts of the
  // others.
  const query = { ...(rentKivForm ?? saleKivForm), leaseTypeEnum: lease, roomStatusEnums: ['ALL_ROOM'] };
  const houses = findHouses(ask, query);
  // With three houses in RENT and two in RENTED, ALL_ROOM gives 5, RENT 3, RENTED 2 and PUBLIC 0.
  // A house in a state that the lease doesn't list counts under ALL_ROOM alone.
  const countOf = (state: string) =>
    state === 'ALL_ROOM'
      ? houses.length
      : houses.filter(({ roomStatusEnum }) => roomStatusEnum === state).length;
  return states[lease].map((id) => ({ id, more: countOf(id) }));
}

/** States of houses that are off the market. */
export const closedStates = {
  RENT: ['RENTED', 'PUBLIC', 'INFORMATION'],
  SALE: ['SOLD', 'PUBLIC_SALE', 'INFORMATION'],
} satisfies Record<HouseLease, string[]>;

const dataPool = { roomStatusEnums: ['INVALID_DATA'] };
const mine = { roomRolesEnums: ['MY_EXPAND_ROOM'] };

/** Houses whose brokers have left the company. */
const ofFormerBrokers = (lease: HouseLease) => (ask: HouseListAsk) =>
  housePage(
    findHouses(ask, { ...ask.query, leaseTypeEnum: lease, roomStatusEnums: [lease] }).filter(({ expandId }) =>
      hasLeft(expandId),
    ),
    ask,
  );

/** The broker who brought a house in keeps it up, whatever its use. */
export const maintaining = { ...mine, actualUseEnumList: ['BUILDING', 'LIVINGBUILDING', 'SHOP', 'FACTORY'] };
/**
 * Filters in the request don't change these amounts: `ask` only supplies the office and the
 * person.
 */
const maintained = (ask: Asker, roomProcessStatusEnum: string) =>
  findHouses(ask, { ...mine, leaseTypeEnum: 'RENT', roomStatusEnums: ['RENT'], roomProcessStatusEnum })
    .length;

export const pageAnswers: Answers = {
  'GET /security/room/room/pageRoom': withRight('KIV_ROOM_SELECT', listOf('RENT')),
  'GET /security/room/saleRoom/pageSaleRoom': withRight('KIV_SALE_ROOM_SELECT', listOf('SALE')),
  'GET /security/room/room/pageMyExpandRoom': withRight('KIV_ROOM_SELECT', listOf('RENT', mine)),
  'GET /security/room/saleRoom/pageMyExpandSaleRoom': withRight('KIV_SALE_ROOM_SELECT', listOf('SALE', mine)),
  'GET /security/room/room/pageMyMaintain': withRight('KIV_ROOM_SELECT', listOf('RENT', maintaining)),
  'GET /security/room/room/getMyMaintainAmount': withRight('KIV_ROOM_SELECT', (ask) => ({
    toMaintainAmount: maintained(ask, 'TO_MAINTAIN'),
    maintainDelayAmount: maintained(ask, 'DELAY_MAINTAIN'),
  })),
  'GET /security/room/room/pageInvalidRoom': withRight(
    'KIV_ROOM_INVALID_SELECT',
    listOf('RENT', { roomStatusEnums: closedStates.RENT }),
  ),
  'GET /security/room/saleRoom/pageSaleRoomInvalid': withRight(
    'KIV_SALE_INVALID_ROOM_SELECT',
    listOf('SALE', { roomStatusEnums: closedStates.SALE }),
  ),
  'GET /security/room/room/pageQuitRoom': withRight('KIV_ROOM_QUIT_SELECT', ofFormerBrokers('RENT')),
  'GET /security/room/saleRoom/pageQuitSaleRoom': withRight(
    'KIV_SALE_QUIT_ROOM_SELECT',
    ofFormerBrokers('SALE'),
  ),
  'GET /security/room/room/pageInvalidDataRoom': withRight('INVALID_DATA_SELECT', listOf('RENT', dataPool)),
  'GET /security/room/room/pageSaleInvalidDataRoom': withRight(
    'INVALID_DATA_SELECT',
    listOf('SALE', dataPool),
  ),
  'POST /security/room/room/getRoomStatusCount': withRight('KIV_ROOM_SELECT', stateCounts),
};
