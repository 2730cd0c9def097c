/*
 * Keeps and drops a broker's favourite houses and shared-office products, lists them and tells
 * whether one is kept. The lasting state is the list of person ids on each house or product, while
 * a map beside it holds the order of keeping. Saving and dropping are built around a function that
 * finds the thing, so houses and products share the same code. Lists first narrow to what the
 * asker keeps and then sort by that order.
 */
import type { Favourite } from '../../app/domain/replies/houses/houses.ts';
import { type Person, personWith } from '../account/persons.ts';
import { type Acts, type Answers, type Asker, type Queried, withRight } from '../answers.ts';
import { choicesIn, isPartOf } from '../tables/matching.ts';
import { findHouses, housePage } from './lists/pages.ts';
import type { Product } from './shared-offices/product.ts';
import { findProducts, productPage } from './shared-offices/products.ts';
import type { House } from './stock/house.ts';
import { houseToRead, productToRead } from './whose.ts';

/**
 * Houses and products both carry these two lists of person ids, and the helpers here need nothing
 * else of them.
 */
type Kept = Pick<House | Product, 'collectorIds' | 'shopKeeperIds'>;

/** Numbers the favourites as they are kept. Lists show the newest first. */
const turns = new WeakMap<Kept, number>();
/**
 * One counter serves all things and persons. It is raised before it is stored, so the first turn
 * is 1 and 0 stays free for things that never went through keep.
 */
let lastTurn = 0;
/**
 * With turns 3 and 8 the result is 8 - 3 = 5, so the thing with turn 8 comes first. Things without
 * a turn count as 0 and come last.
 */
const byNewest = (one: Kept, other: Kept) => (turns.get(other) ?? 0) - (turns.get(one) ?? 0);

type Find = (ask: Asker, id: unknown) => Kept;
type Change = Asker & { body: Favourite };

/**
 * Saving twice leaves one id, thanks to the Set, but gives the thing a new turn. The turn belongs
 * to the thing and not to the person, so it moves up for others who keep it, too.
 */
function keep(thing: Kept, personId: string) {
  thing.collectorIds = [...new Set([...thing.collectorIds, personId])];
  turns.set(thing, ++lastTurn);
}

const save = (find: Find) => (ask: Change) => {
  keep(find(ask, ask.body.commonId), ask.person.id);
  return true;
};

/** Also removes the house from the broker's shop, which shows only favourites. */
const drop = (find: Find) => (ask: Change) => {
  const thing = find(ask, ask.body.commonId);
  const others = (ids: string[]) => ids.filter((id) => id !== ask.person.id);
  // The turn stays in the map. It does no harm there, because lists go by collectorIds and a later
  // keep overwrites it.
  thing.collectorIds = others(thing.collectorIds);
  thing.shopKeeperIds = others(thing.shopKeeperIds);
  return true;
};

const isKeptBy = ({ id }: Person, { collectorIds }: Kept) => collectorIds.includes(id);

/** A keyword finds buildings and codes, and not the owner's company as in other lists. */
const favouriteHouses = (leaseTypeEnum: string) => (ask: Queried<'/security/room/room/pageRoom'>) => {
  const { keyword = '', ...query } = ask.query;
  // The fixed filters stand after the query's own, so a request can't replace them. ALL_ROOM
  // admits sold and rented houses too, but no invalid data.
  const kept = findHouses(ask, {
    ...query,
    leaseTypeEnum,
    roomStatusEnums: ['ALL_ROOM'],
    isRoomCollecte: 'YES',
  });
  const found = kept.filter(({ garden, roomNo }) => isPartOf(`${garden.gardenName} ${roomNo}`, keyword));
  return housePage(found, ask, byNewest);
};

export const favouriteAnswers: Answers = {
  'GET /security/collect/collect/pageRoomCollectForRoom': withRight(
    'KIV_ROOM_SELECT',
    favouriteHouses('RENT'),
  ),
  'GET /security/collect/sale/pageSaleRoomCollect': withRight(
    'KIV_SALE_ROOM_SELECT',
    favouriteHouses('SALE'),
  ),
  'GET /security/shareRoom/shareOffice/pageShareRoomCollect': withRight('KIV_ROOM_SELECT', (ask) =>
    productPage(
      findProducts(ask, choicesIn(ask.query))
        .filter(({ collectorIds }) => collectorIds.includes(ask.person.id))
        .toSorted(byNewest),
      ask,
    ),
  ),
  'POST /security/collect/collect/isShopCollectRoom': ({ office, person, body }) =>
    [...office.houses.list, ...office.houses.products].some(
      ({ extranetId, shopKeeperIds }) =>
        extranetId === String(body.roomId) && shopKeeperIds.includes(person.id),
    ),
  'POST /security/collect/collect/saveRoomCollect': save(houseToRead),
  'POST /security/collect/collect/deleteRoomCollect': drop(houseToRead),
  'GET /security/room/room/isMyCollect': (ask) => isKeptBy(ask.person, houseToRead(ask, ask.query.commonId)),
  'POST /security/collect/sale/saveSaleRoomCollect': save(houseToRead),
  'POST /security/collect/sale/deleteSaleRoomCollect': drop(houseToRead),
  'GET /security/collect/sale/isMyCollect': (ask) => isKeptBy(ask.person, houseToRead(ask, ask.query.id)),
  'POST /security/shareRoom/shareOffice/saveShareRoomCollect': save(productToRead),
  'POST /security/shareRoom/shareOffice/deleteShareRoomCollect': drop(productToRead),
  'GET /security/shareRoom/shareOffice/isMyCollect': (ask) =>
    isKeptBy(ask.person, productToRead(ask, ask.query.commonId)),
};

export const favouriteActs: Acts = {
  /** The broker keeps all houses that match these filters, as if on another device. */
  keepHouses(office, { phone, ...query }) {
    const person = personWith(office, phone);
    // Turns follow the order of the matches: of three houses the last gets the highest turn and
    // stands first among the favourites.
    findHouses({ office, person }, query).forEach((each) => keep(each, person.id));
  },
};
