import type { HouseLease, roomStatusFilters } from '../../../app/domain/houses/houses.ts';
import { type Answers, type Ask, type Fields, page, withRight } from '../../answers.ts';
import { choicesIn } from '../../tables/matching.ts';
import type { House } from '../stock/house.ts';
import { hasLeft } from '../stock/roles.ts';
import { listRecord } from './listRecord.ts';
import { matches } from './matches.ts';
import { type Order, sorted } from './sorting.ts';

export function findHouses({ office, person }: Pick<Ask, 'office' | 'person'>, query: Fields) {
  const wanted = choicesIn(query);
  return office.houses.list.filter((house) => matches(house, wanted, person));
}

/** One page of the houses found, as this broker sees them. */
export function housePage(
  houses: House[],
  { person, query }: Ask,
  order: string | Order = query.roomKivSortEnum,
) {
  const found = page(sorted(houses, order), query);
  return { ...found, items: found.items.map((house) => listRecord(house, person)) };
}

const listOf = (fixed: Fields) => (ask: Ask) =>
  housePage(findHouses(ask, { roomStatusEnums: ['ALL_ROOM'], ...ask.query, ...fixed }), ask);

const states: Record<HouseLease, (keyof typeof roomStatusFilters)[]> = {
  RENT: ['ALL_ROOM', 'RENT', 'RENTED', 'PUBLIC', 'INFORMATION'],
  SALE: ['ALL_ROOM', 'SALE', 'SOLD', 'PUBLIC_SALE', 'INFORMATION'],
};

/** How many houses the rest of a list's filters leave in each state. */
function stateCounts(ask: Ask) {
  const { rentSaleTypeEnum, rentKivForm, saleKivForm } = ask.body;
  const lease: HouseLease = rentSaleTypeEnum === 'SALE' ? 'SALE' : 'RENT';
  const query = { ...(rentKivForm ?? saleKivForm), leaseTypeEnum: lease, roomStatusEnums: ['ALL_ROOM'] };
  const houses = findHouses(ask, query);
  const countOf = (state: string) =>
    state === 'ALL_ROOM'
      ? houses.length
      : houses.filter(({ roomStatusEnum }) => roomStatusEnum === state).length;
  return states[lease].map((id) => ({ id, more: countOf(id) }));
}

const dataPool = { roomStatusEnums: ['INVALID_DATA'] };

/** Houses to let whose brokers have left the company. */
const left = (ask: Ask) =>
  housePage(
    findHouses(ask, { ...ask.query, leaseTypeEnum: 'RENT', roomStatusEnums: ['RENT'] }).filter(
      ({ expandId }) => hasLeft(expandId),
    ),
    ask,
  );

export const pageAnswers: Answers = {
  'GET /security/room/room/pageRoom': withRight('KIV_ROOM_SELECT', listOf({ leaseTypeEnum: 'RENT' })),
  'GET /security/room/saleRoom/pageSaleRoom': withRight(
    'KIV_SALE_ROOM_SELECT',
    listOf({ leaseTypeEnum: 'SALE' }),
  ),
  'GET /security/room/room/pageQuitRoom': withRight('KIV_ROOM_QUIT_SELECT', left),
  'GET /security/room/room/pageInvalidDataRoom': withRight(
    'INVALID_DATA_SELECT',
    listOf({ leaseTypeEnum: 'RENT', ...dataPool }),
  ),
  'GET /security/room/room/pageSaleInvalidDataRoom': withRight(
    'INVALID_DATA_SELECT',
    listOf({ leaseTypeEnum: 'SALE', ...dataPool }),
  ),
  'POST /security/room/room/getRoomStatusCount': withRight('KIV_ROOM_SELECT', stateCounts),
};
