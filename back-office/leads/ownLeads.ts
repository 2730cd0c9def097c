import type { HouseLease } from '../../app/domain/houses/houses.ts';
import type { BoothType, ClueType, TicketDisposition } from '../../app/domain/leads/leads.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, MINUTE } from '../calendar.ts';
import { gardens } from '../geography/gardens.ts';
import { outlets } from '../houses/shared-offices/outlets.ts';
import { type Dice, diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { brokenCall, practiceCalls } from '../pictures/recordings.ts';
import { gardenWish, houseWish, outletWish, placeOf, productWish, type Wish } from './wishes.ts';

type Stock = Pick<Office, 'houses'>;
type Kind = { type: ClueType; isPromoted?: boolean; wish: (dice: Dice, stock: Stock) => Wish };

const house =
  (lease: HouseLease, use: string, isGone = false) =>
  (dice: Dice, { houses }: Stock) =>
    houseWish(
      dice.pick(
        houses.list.filter(
          ({ leaseTypeEnum, actualUseEnum, roomStatusEnum }) =>
            leaseTypeEnum === lease && actualUseEnum === use && (roomStatusEnum === lease) !== isGone,
        ),
      ),
    );

/** The wishes of somebody who called the platform: an area, but no building. */
const callersWish = (wish: Wish) => (dice: Dice) => {
  const { gardenId, gardenName, ...place } = placeOf(dice.pick(gardens));
  return { ...place, ...wish };
};

/** Kinds of leads, in turn. Most come from a house that somebody looked at, many from a call. */
const kinds: Kind[] = [
  { type: 'EXTRANET', wish: house('RENT', 'BUILDING') },
  { type: 'TICKET', wish: callersWish({ businessSegmentsEnum: 'LEASE', requirementTypeEnum: 'GARDEN' }) },
  { type: 'EXTRANET', wish: house('SALE', 'BUILDING') },
  { type: 'TICKET_ME', wish: callersWish({}) },
  { type: 'EXTRANET', wish: (dice, { houses }) => productWish(dice.pick(houses.products)) },
  { type: 'DETAIl_AUTHORIZATION', wish: house('RENT', 'SHOP') },
  { type: 'TICKET', wish: callersWish({ leaseTypeEnum: 'FACTORY_RENT', demandType: 'FACTORY' }) },
  { type: 'EXTRANET', wish: (dice) => outletWish(dice.pick(outlets)) },
  { type: 'EXTRANET', isPromoted: true, wish: house('RENT', 'BUILDING') },
  { type: 'DETAIl_AUTHORIZATION', wish: (dice) => gardenWish(dice.pick(gardens)) },
  { type: 'EXTRANET', wish: house('RENT', 'FACTORY') },
  { type: 'TICKET', wish: callersWish({ businessSegmentsEnum: 'TRANSACTION', requirementTypeEnum: 'SHOP' }) },
  { type: 'EXTRANET', wish: house('RENT', 'BUILDING', true) },
  { type: 'EXTRANET', wish: house('SALE', 'SHOP') },
  { type: 'TICKET', wish: callersWish({ leaseTypeEnum: 'FACTORY_SALE', demandType: 'FACTORY' }) },
  { type: 'EXTRANET', wish: house('SALE', 'FACTORY') },
];

const dispositions: TicketDisposition[] = ['ANSWERED', 'ANSWERED', 'NO_ANSWER', 'ANSWERED', 'BUSY'];
const booths: (BoothType | null)[] = [null, null, 'PAY_BOOTH', null, 'ROLE_AND_PAY_BOOTH'];

/** One recording is lost, and some have only the platform's copy. */
function callOf(index: number, disposition: TicketDisposition) {
  if (disposition !== 'ANSWERED' || index % 9 === 6) return { recordUrl: '', localRecordUrl: '' };
  const url = index === 3 ? brokenCall : practiceCalls[index % practiceCalls.length];
  return { recordUrl: url, localRecordUrl: index % 4 ? url : '' };
}

export const phoneOf = (index: number, hasLandline: boolean) =>
  hasLandline ? `0755-838${String(10_021 + index * 7)}` : String(13_300_000_021 + index * 10_007);

function openLead(index: number, callMoment: number, owner: Person, stock: Stock) {
  const clueId = String(300_001 + index);
  const dice = diceOf(`lead ${clueId}`);
  const { type, isPromoted, wish } = kinds[index % kinds.length];
  const isFromSite = /EXTRANET|DETAIl/.test(type);
  const ticketDispositionEnum = dispositions[index % dispositions.length];
  return {
    clueId,
    clueNo: `XS${clueId}`,
    ownerId: owner.id,
    callerNumber: phoneOf(index, index % 11 === 7),
    callMoment,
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
    ...wish(dice('wish'), stock),
  };
}

export type OwnLead = ReturnType<typeof openLead>;

/** The first broker has enough leads for several pages, all from today; his colleagues have three each. */
export function openOwnLeads(office: Pick<Office, 'account' | 'houses'>) {
  const [first, ...others] = crewOf(office.account.persons);
  // Read only once, so that the leads keep their order.
  const now = Date.now();
  const ago = (minutes: number) => atWork(now - minutes * MINUTE, now);
  const many = Array.from({ length: 46 }, (_, index) => openLead(index, ago(7 + index * 29), first, office));
  const few = others.flatMap((owner, place) =>
    [0, 1, 2].map((count) => openLead(many.length + place * 3 + count, ago(25 + count * 190), owner, office)),
  );
  return [...many, ...few];
}
