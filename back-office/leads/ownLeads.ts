/*
 * Invents the leads that brokers have at the start. openOwnLeads gives each lead a running index
 * and a time, and openLead derives the rest: the index picks kind, call result, booth and
 * recording from short lists by remainder, while dice named after the lead's id choose the
 * details. The kind's `wish` then looks for a fitting house or product in the stock, so houses and
 * accounts must exist before this runs.
 */
import type { ActualUse, HouseLease } from '../../app/domain/houses/houses.ts';
import type { BoothType, ClueType, TicketDisposition } from '../../app/domain/leads/leads.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, MINUTE } from '../calendar.ts';
import type { HouseState } from '../houses/stock/house.ts';
import { type Dice, diceOf, type FieldDice } from '../invention/dice.ts';
import { inventedLandline, inventedPhone } from '../invention/phones.ts';
import type { Office } from '../office.ts';
import { brokenCall, practiceCalls } from '../pictures/recordings.ts';
import { gardenWish, houseWish, outletWish, placeOf, productWish, type Wish } from './wishes.ts';

/** Whom somebody called, and when. */
type Call = { owner: Person; moment: number; dice: Dice; houses: Office['houses'] };
/**
 * `wish` is a function because the owner, the moment and the stock are known only once a lead is
 * opened.
 */
type Kind = { type: ClueType; isPromoted?: boolean; wish: (call: Call) => Wish };

/** Something that the broker looks after. If he has nothing of the kind, it is a colleague's. */
function anyOf<Thing extends { expandId: string }>({ owner, dice }: Call, things: Thing[]) {
  const own = things.filter(({ expandId }) => expandId === owner.id);
  return dice.pick(own.length ? own : things);
}

/**
 * A house on offer has its lease type as its status, so `state` may be left out; RENTED asks for
 * one that is gone. The house must have come in before the call, or the customer would have asked
 * about something not yet there.
 */
const houseFor = (call: Call, lease: HouseLease, use: ActualUse, state: HouseState = lease) =>
  anyOf(
    call,
    call.houses.list.filter(
      ({ leaseTypeEnum, actualUseEnum, roomStatusEnum, isOnSite, cameIn }) =>
        leaseTypeEnum === lease &&
        actualUseEnum === use &&
        roomStatusEnum === state &&
        isOnSite &&
        cameIn < call.moment,
    ),
  );

const productFor = (call: Call) => anyOf(call, call.houses.products);

/**
 * Takes the facts when the table below is built, and the call later, when a house is really
 * chosen.
 */
const house = (lease: HouseLease, use: ActualUse, state?: HouseState) => (call: Call) =>
  houseWish(houseFor(call, lease, use, state));

/** The wishes of somebody who called the platform: an area, but no building. */
const callersWish = (lease: HouseLease, use: ActualUse, wish: Wish) => (call: Call) => {
  // The building is taken out on purpose, and later code counts on `gardenId` being absent. The
  // given wish is spread last and wins over the place.
  const { gardenId, gardenName, ...place } = placeOf(houseFor(call, lease, use).garden);
  return { ...place, ...wish };
};

/** Kinds of leads, in turn. Most come from a house that somebody looked at, many from a call. */
const kinds: Kind[] = [
  { type: 'EXTRANET', wish: house('RENT', 'BUILDING') },
  {
    type: 'TICKET',
    wish: callersWish('RENT', 'BUILDING', { businessSegmentsEnum: 'LEASE', requirementTypeEnum: 'GARDEN' }),
  },
  { type: 'EXTRANET', wish: house('SALE', 'BUILDING') },
  { type: 'TICKET_ME', wish: callersWish('RENT', 'BUILDING', {}) },
  { type: 'EXTRANET', wish: (call) => productWish(productFor(call)) },
  { type: 'DETAIl_AUTHORIZATION', wish: house('RENT', 'SHOP') },
  {
    type: 'TICKET',
    wish: callersWish('RENT', 'FACTORY', { leaseTypeEnum: 'FACTORY_RENT', demandType: 'FACTORY' }),
  },
  { type: 'EXTRANET', wish: (call) => outletWish(productFor(call).outlet) },
  { type: 'EXTRANET', isPromoted: true, wish: house('RENT', 'BUILDING') },
  { type: 'DETAIl_AUTHORIZATION', wish: (call) => gardenWish(houseFor(call, 'RENT', 'BUILDING').garden) },
  { type: 'EXTRANET', wish: house('RENT', 'FACTORY') },
  {
    type: 'TICKET',
    wish: callersWish('SALE', 'SHOP', { businessSegmentsEnum: 'TRANSACTION', requirementTypeEnum: 'SHOP' }),
  },
  { type: 'EXTRANET', wish: house('RENT', 'BUILDING', 'RENTED') },
  { type: 'EXTRANET', wish: house('SALE', 'SHOP') },
  {
    type: 'TICKET',
    wish: callersWish('SALE', 'FACTORY', { leaseTypeEnum: 'FACTORY_SALE', demandType: 'FACTORY' }),
  },
  { type: 'EXTRANET', wish: house('SALE', 'FACTORY') },
];

/**
 * Five entries go round against sixteen kinds, so a kind does not keep its result: kind 0 is
 * ANSWERED at index 0 and 16 but NO_ANSWER at index 32, since 32 % 5 is 2.
 */
const dispositions: TicketDisposition[] = ['ANSWERED', 'ANSWERED', 'NO_ANSWER', 'ANSWERED', 'BUSY'];
/**
 * As long as `dispositions`, so the two go round in step: the entry at 2 falls together with
 * NO_ANSWER, the one at 4 with BUSY. A changed length would mix them.
 */
const booths: (BoothType | null)[] = [null, null, 'PAY_BOOTH', null, 'ROLE_AND_PAY_BOOTH'];

/** One recording is lost, and some have only the platform's copy. */
function callOf(index: number, disposition: TicketDisposition) {
  // Index 6 is answered, yet 6 % 9 is 6, so it has no recording, just like a call that nobody
  // took.
  if (disposition !== 'ANSWERED' || index % 9 === 6) return { recordUrl: '', localRecordUrl: '' };
  const url = index === 3 ? brokenCall : practiceCalls[index % practiceCalls.length];
  // The local copy is missing where the index divides by four: index 8 is answered and has
  // `recordUrl` alone, index 9 would have both if answered.
  return { recordUrl: url, localRecordUrl: index % 4 ? url : '' };
}

/**
 * Package and pool leads get their numbers from here as well.
 */
export const phoneOf = (dice: FieldDice, hasLandline: boolean) =>
  (hasLandline ? inventedLandline : inventedPhone)(dice('phone'));

function openLead(index: number, minutesAgo: number, now: number, owner: Person, { houses }: Stock) {
  // Index 0 becomes 300001. The index must not repeat across brokers, or two leads would share an
  // id and with it their dice.
  const clueId = String(300_001 + index);
  const dice = diceOf(`lead ${clueId}`);
  // The pause is at most 27 minutes and the first broker's leads lie 28 apart, so they cannot
  // overtake each other: index 0 is 5 to 32 minutes old, index 1 is 33 to 60.
  const moment = now - (minutesAgo + dice('pause').between(0, 27)) * MINUTE;
  const { type, isPromoted, wish } = kinds[index % kinds.length];
  // The small "l" in DETAIl is how the type is spelled, so the pattern must keep it. TICKET and
  // TICKET_ME do not match.
  const isFromSite = /EXTRANET|DETAIl/.test(type);
  const ticketDispositionEnum = dispositions[index % dispositions.length];
  // The wish is spread last, so a field that it names replaces one set above it. It gets the plain
  // `moment`, while `callMoment` has passed through atWork.
  return {
    clueId,
    clueNo: `XS${clueId}`,
    ownerId: owner.id,
    callerNumber: phoneOf(dice, index % 11 === 7),
    callMoment: atWork(moment, now),
    clueTypeEnum: type,
    orderChannelEnum: isPromoted ? ('VMRA_EXTENSION_ROOM' as const) : ('VMRA' as const),
    orderSourceEnum: isFromSite
      ? dice('source').pick(['EXTRANET_PC', 'MIN_PROGRAM'] as const)
      : ('OTHER' as const),
    ...(type === 'DETAIl_AUTHORIZATION' &&
      ({ customerTypeEnum: 'PLATFORM', orderLineTypeEnum: 'ENTRUST' } as const)),
    boothTypeEnum: isPromoted
      ? ('EXTENSION_BOOTH' as const)
      : isFromSite
        ? booths[index % booths.length]
        : null,
    ticketDispositionEnum,
    ...callOf(index, ticketDispositionEnum),
    ...wish({ owner, moment, dice: dice('wish'), houses }),
  };
}

/**
 * Follows from what openLead returns. A field added there also goes out to the client, unless
 * leadRecord takes it out.
 */
export type OwnLead = ReturnType<typeof openLead>;

type Stock = Pick<Office, 'houses'>;

/** The first broker has enough leads for several pages, all from today; his colleagues have three each. */
export function openOwnLeads(office: Stock & Pick<Office, 'account'>) {
  const [first, ...others] = crewOf(office.account.persons);
  // Read only once, so that the leads keep their order.
  const now = Date.now();
  // The oldest starts at 5 + 45 * 28 = 1265 minutes, which with its pause is still under 22 hours
  // ago.
  const many = Array.from({ length: 46 }, (_, index) => openLead(index, 5 + index * 28, now, first, office));
  // Goes on counting where the first broker's leads end: the second broker has the indexes 46 to
  // 48, the third 49 to 51. Their calls lie about 25, 215 and 405 minutes back.
  const few = others.flatMap((owner, place) =>
    [0, 1, 2].map((count) => openLead(many.length + place * 3 + count, 25 + count * 190, now, owner, office)),
  );
  return [...many, ...few];
}
