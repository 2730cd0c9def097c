/*
 * Lets brokers claim houses that have no broker, and lists what is free and what they have
 * claimed. There are two kinds of stock: the houses in office.houses.list, which a claim makes the
 * broker's own, and the entrusted rooms in putRooms, which only record their claimant. A request
 * names its pool, which decides the right needed, the stock searched and the counter raised. Those
 * counters in claimNotices grow with each claim made through the pools, until the broker clears
 * them. Older routes reach the same stock without touching them.
 */
import type { SiteQuery } from '../../../app/domain/houses/houseQueries.ts';
import type { Right } from '../../../app/domain/rights.ts';
import type { Person } from '../../account/persons.ts';
import {
  type Answers,
  needRight,
  page,
  type Posted,
  type Queried,
  Refusal,
  withRight,
} from '../../answers.ts';
import { minuteOf } from '../../calendar.ts';
import type { Office } from '../../office.ts';
import { hasEntry } from '../../tables/entries.ts';
import { choicesIn, matcher } from '../../tables/matching.ts';
import { described } from '../labels.ts';
import { listRecord } from '../lists/listRecord.ts';
import { siteRules } from '../lists/siteRules.ts';
import type { House } from '../stock/house.ts';
import { isOffered } from '../stock/isOffered.ts';
import { hasLeft } from '../stock/roles.ts';
import { claimedRoom, houseToRead } from '../whose.ts';
import type { Pool, PutRoom } from './putRooms.ts';

const rights: Record<Pool, Right> = {
  RENT: 'KIV_CLAIM_RENT_ROOM',
  SALE: 'KIV_CLAIM_SALE_ROOM',
  ENTRUST: 'KIV_CLAIM_PUT_ROOM',
};

/**
 * A missing or unknown pool counts as RENT, so callers can look up rights and counters without a
 * further check.
 */
const poolOf = ({ claimRoomTypeEnum: pool }: { claimRoomTypeEnum?: string }): Pool =>
  hasEntry(rights, pool) ? pool : 'RENT';

const isFree = (house: House) => isOffered(house) && !house.expandId;

/**
 * The phone goes out only once somebody has claimed the room: an unclaimed one has claimantId '',
 * and that empty string is sent in its place. claimantId itself is taken out and not sent.
 */
function putRoomRecord({ garden, claimantId, phone, ...facts }: PutRoom) {
  const { gardenId, gardenName, regionName, businessAreaName, cityCode } = garden;
  const place = { gardenId, gardenName, regionName, businessAreaName, cityCode };
  return described({ ...facts, ...place, phone: claimantId && phone });
}

/** One pool's houses without a broker, longest untouched first, or those that this broker has claimed. */
function claimPage({ office, person, query }: Queried<'/security/room/claimRoom/pageClaimRoom'>) {
  // The right depends on the pool in the request, so it is checked here and not by withRight in
  // the table below.
  const pool = poolOf(query);
  needRight(person, rights[pool]);
  // Only 'CLAIMED' asks for the person's own claims. Every other value, or none, lists what is
  // free.
  const isListed = (free: boolean, claimantId: string) =>
    query.claimRoomStatusEnum === 'CLAIMED' ? claimantId === person.id : free;
  if (pool === 'ENTRUST') {
    const rooms = office.houses.putRooms
      .filter(({ claimantId }) => isListed(!claimantId, claimantId))
      .toSorted(latestFirst);
    const found = page(rooms, query);
    return { ...found, items: found.items.map(putRoomRecord) };
  }
  // The latest claim comes first. Houses without a claimTime count as 0, so two of them tie and
  // the one with the older followTime leads.
  const houses = office.houses.list
    .filter((house) => house.leaseTypeEnum === pool && isListed(isFree(house), house.claimantId))
    .toSorted(
      (one, other) => (other.claimTime ?? 0) - (one.claimTime ?? 0) || one.followTime - other.followTime,
    );
  const found = page(houses, query);
  // Records are made after paging, so only for the houses on this page.
  return { ...found, items: found.items.map((house) => listRecord(house, person)) };
}

/** He counts as the broker who brought the house in, so it appears among his houses. */
const handOver = (house: House, { id, name }: Person) =>
  Object.assign(house, {
    roomPropertyEnum: 'PERSONAL',
    expandId: id,
    expandName: name,
    expandTime: Date.now(),
    claimantId: id,
    claimTime: Date.now(),
  });

const taken = () => new Refusal('E0001', '该房源已被认领');

/**
 * The zeros are stored as well as returned, so a caller that changes the result changes the
 * office's own counters.
 */
const noticesFor = (office: Office, { id }: Person) =>
  (office.houses.claimNotices[id] ??= { RENT: 0, SALE: 0, ENTRUST: 0 });

/**
 * Both ways to claim an entrusted room end here, so neither can take a room that has a claimant.
 */
function takePutRoom(office: Office, person: Person, id: unknown) {
  const room = office.houses.putRooms.find(({ roomId }) => roomId === String(id));
  if (!room) throw new Refusal('E0001', '房源不存在');
  if (room.claimantId) throw taken();
  Object.assign(room, { claimantId: person.id, claimTime: Date.now() });
}

function claim(ask: Posted<'/security/room/claimRoom/claimRoom'>) {
  const { office, person, body } = ask;
  const pool = poolOf(body);
  needRight(person, rights[pool]);
  if (pool === 'ENTRUST') takePutRoom(office, person, body.id);
  else {
    const house = houseToRead(ask, body.id);
    // Must be asked before handOver, which sets expandId and so ends the house's being free.
    if (!isFree(house)) throw taken();
    handOver(house, person);
  }
  // Reached only if the claim succeeded, as each refusal above throws.
  noticesFor(office, person)[pool]++;
  return true;
}

/**
 * Takes over a house whose broker has left. The house is read first because its lease decides
 * which right is needed. No counter is raised here.
 */
function claimFromLeaver(ask: Posted<'/security/room/room/claimRoom'>) {
  const { person } = ask;
  const house = houseToRead(ask, ask.body.id);
  needRight(person, house.leaseTypeEnum === 'RENT' ? 'KIV_ROOM_CLAIM' : 'KIV_SLAE_ROOM_CLAIM');
  if (!hasLeft(house.expandId)) throw taken();
  handOver(house, person);
  return true;
}

/** The older list of entrusted houses: only those to let, all priced by the ㎡. */
const putRoomPage = ({ office, person, query }: Queried<'/security/room/room/pagePutRoom'>) => {
  // An unclaimed room has claimantId '', so a single comparison serves both lists: operation '2'
  // gives the person's own rooms, any other the free ones.
  const wanted = query.operation === '2' ? person.id : '';
  const choices = choicesIn(query);
  const rooms = office.houses.putRooms.filter(
    (room) =>
      room.leaseTypeEnum === 'RENT' && room.claimantId === wanted && matchesPlace(room, choices, person),
  );
  const found = page(rooms.toSorted(latestFirst), query);
  // The fields after the spread replace those of the record: a room priced by the month also
  // leaves with its unitPrice and the unit 元/㎡/月.
  return {
    ...found,
    items: found.items.map((room) => ({
      ...putRoomRecord(room),
      id: room.roomId,
      geographyName: room.garden.regionName,
      createTimeDesc: minuteOf(room.entrustTime),
      price: room.unitPrice,
      priceUnit: 'UNIT_ONE',
      priceUnitDesc: '元/㎡/月',
    })),
  };
};
/**
 * Declared below its use, which works because putRoomPage runs only on a request, after the module
 * has loaded.
 */
const matchesPlace = matcher<PutRoom, SiteQuery>(siteRules);
/**
 * Claimed rooms count by their claim, the others by when they were entrusted. With times 300 and
 * 200 the result is 200 - 300 = -100, so the later one leads.
 */
const latestFirst = (one: PutRoom, other: PutRoom) =>
  (other.claimTime ?? other.entrustTime) - (one.claimTime ?? one.entrustTime);

function claimPutRoom({ office, person, body }: Posted<'/security/room/room/claimPutRoom'>) {
  takePutRoom(office, person, body.id);
  return true;
}

/**
 * Builds an answer that writes one fixed change into a room that claimedRoom has found for the
 * person. Giving up and expanding differ only in that change.
 */
const changePutRoom =
  (change: Partial<PutRoom>) => (ask: Posted<'/security/room/claimRoom/claimRoomDisable'>) => {
    Object.assign(claimedRoom(ask, ask.body.id), change);
    return true;
  };

export const claimAnswers: Answers = {
  'GET /security/room/claimRoom/pageClaimRoom': claimPage,
  'GET /security/room/claimRoom/getClaimNotify'({ office, person }) {
    const { RENT, SALE, ENTRUST } = noticesFor(office, person);
    return { rentCount: RENT, saleCount: SALE, entrustCount: ENTRUST };
  },
  'GET /security/room/claimRoom/cancelClaimNotify'({ office, person, query }) {
    noticesFor(office, person)[poolOf(query)] = 0;
    return true;
  },
  'POST /security/room/claimRoom/claimRoom': claim,
  'POST /security/room/claimRoom/claimRoomDisable': changePutRoom({ commonStatusEnum: 'DISABLED' }),
  'POST /security/room/claimRoom/claimRoomExpand': changePutRoom({ expand: true }),
  'GET /security/room/room/pagePutRoom': withRight('KIV_PUT_ROOM_SELECT', putRoomPage),
  'POST /security/room/room/claimPutRoom': withRight('KIV_PUT_ROOM_CLAIM', claimPutRoom),
  'POST /security/room/room/claimRoom': claimFromLeaver,
  'POST /security/room/saleRoom/claimRoom': claimFromLeaver,
};
