/*
 * Works out a broker's figures from the records themselves; no counters are kept. For each measure
 * `works` turns the matching records into a list of moments, each marked as accepted or not, and
 * `countWork` and `firstWork` draw their results from that list. A record that changes its status,
 * owner or time therefore changes past figures too. Earnings take another way, from contracts to
 * the broker's shares in them.
 */
import type { Measure } from '../../app/domain/workbench/quantify.ts';
import type { Person } from '../account/persons.ts';
import { contractsOf } from '../customers/contracts.ts';
import { followUpsOf, subjectOfProduct } from '../follow-ups/books.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import type { Office } from '../office.ts';
import { isFrom, isUntil } from '../tables/matching.ts';

/** Something that a broker has done. What the office neither accepts nor refuses counts as accepted. */
type Work = { at: number; isAccepted: boolean };

/**
 * Returns a list of one or none, so that `flatMap` filters and converts in one go. A record
 * without a moment drops out even if its condition holds. The condition may be any value, as some
 * callers pass a string or null.
 */
const done = (isDone: unknown, at: number | null | undefined, isAccepted = true): Work[] =>
  isDone && at ? [{ at, isAccepted }] : [];

const customersOf = ({ customers }: Office, { id }: Person) =>
  customers.list.filter(({ orderPersonId }) => orderPersonId === id);
/** Whatever has become of them. */
const leadsOf = ({ leads }: Office, { id }: Person) =>
  [...leads.own, ...leads.done].filter(({ ownerId }) => ownerId === id);
/** Customers who aren't counted as leads. */
const callersOf = (office: Office, person: Person) =>
  customersOf(office, person).filter(
    ({ orderId }) => !office.leads.done.some((lead) => lead.orderId === orderId),
  );

/**
 * Takes the party first, so that one function serves both sides: the same complaint is work for
 * its maker and for its respondent. Either way it is accepted only while its status is
 * COMPLAINT_VALID.
 */
const complaintsBy =
  (party: 'createOperatorId' | 'respondentId') =>
  ({ complaints }: Office, { id }: Person) =>
    complaints.list.flatMap((one) =>
      done(one[party] === id, one.createTime, one.complaintStatusEnum === 'COMPLAINT_VALID'),
    );

/** For each measure, all that the records tell of a broker. */
const works: Record<Measure, (office: Office, person: Person) => Work[]> = {
  // A house waiting for its audit or found invalid counts as added but not as accepted.
  room: ({ houses }, { id }) =>
    houses.list.flatMap(({ expandId, expandTime, roomProcessStatusEnum: progress }) =>
      done(expandId === id, expandTime, !['TO_AUDIT', 'INVALID_ROOM'].includes(progress)),
    ),
  // Houses have the accepted ones.
  appoint: ({ houses, surveys }, { id }) => [
    ...houses.list.flatMap((house) => done(house.appointOperatorId === id, house.surveyedAt)),
    ...surveys.appointments
      .filter(({ appointStatusEnum }) => appointStatusEnum !== 'COMPLETE')
      .flatMap(({ survey, rejection, surveyCreateTime }) =>
        done((survey ?? rejection)?.senderId === id, surveyCreateTime, false),
      ),
  ],
  // There is nothing to accept here, so each key counts at once.
  key: ({ houses }, { id }) =>
    houses.list.flatMap(({ keyOperatorId, keyTime }) => done(keyOperatorId === id, keyTime)),
  entrust: ({ houses }, { id }) =>
    houses.list.flatMap(({ entrust, entrustTime }) =>
      done(entrust?.operatorId === id, entrustTime, entrust?.entrustStatusEnum === 'PASS'),
    ),
  // Entries on houses and products are matched by the id of their maker, those on customers by his
  // name.
  followinfo: ({ houses, followUps, customers }, { id, name }) => [
    ...[...houses.list.map(({ roomId }) => roomId), ...houses.products.map(subjectOfProduct)]
      .flatMap((subject) => followUpsOf({ followUps }, subject))
      .flatMap(({ createOperatorId, createTime }) => done(createOperatorId === id, createTime)),
    ...customers.list
      .flatMap((order) => order.followUps)
      .flatMap(({ createOperatorName, createTime }) => done(createOperatorName === name, createTime)),
  ],
  // Dated by `updateTime`, so a note that is updated moves to the new day instead of counting
  // twice.
  note: ({ notes }, { id }) =>
    notes.list.flatMap(({ writer, updateTime, status }) =>
      done(writer.id === id, updateTime, status === 'PASS'),
    ),
  // Where customers find him on the platform's site: his houses, notes and shared offices.
  booth: ({ houses, notes }, { id }) => [
    ...houses.list.flatMap((house) =>
      done(house.expandId === id && house.isOnSite && isOffered(house), house.expandTime),
    ),
    ...notes.list.flatMap(({ writer, status, house, updateTime }) =>
      done(writer.id === id && status === 'PASS' && isOffered(house), updateTime),
    ),
    ...houses.products.flatMap(({ expandId, extranetRoomStatus, expandTime }) =>
      done(expandId === id && extranetRoomStatus === 'ENABLED', expandTime),
    ),
  ],
  // Takes the leads whose type starts with TICKET, which are accepted once answered, and customers
  // who came in by one of two lines. `callersOf` leaves out customers who are tied to a finished
  // lead, which would otherwise count a second time.
  incoming: (office, person) => [
    ...leadsOf(office, person).flatMap(({ clueTypeEnum, callMoment, ticketDispositionEnum }) =>
      done(clueTypeEnum.startsWith('TICKET'), callMoment, ticketDispositionEnum === 'ANSWERED'),
    ),
    ...callersOf(office, person).flatMap(({ orderLineTypeEnum: line, callTime }) =>
      done(line === 'FOUR_HUNDRED' || line === 'VIRTUAL_SMALL', callTime),
    ),
  ],
  // Takes the leads that `incoming` leaves, so no lead is in both measures. A customer can be: one
  // with the line VIRTUAL_SMALL and a booth other than CUSTOMER_BAG counts in each.
  clue: (office, person) => [
    ...leadsOf(office, person).flatMap(({ clueTypeEnum, callMoment }) =>
      done(!clueTypeEnum.startsWith('TICKET'), callMoment),
    ),
    ...callersOf(office, person).flatMap(({ intoLineTypeEnum: booth, orderLineTypeEnum, callTime }) =>
      done((booth && booth !== 'CUSTOMER_BAG') || orderLineTypeEnum === 'ENTRUST', callTime),
    ),
  ],
  transfer: (office, person) =>
    customersOf(office, person).flatMap(({ customerTypeEnum, createTime }) =>
      done(customerTypeEnum === 'PLATFORM', createTime),
    ),
  // Every customer of his counts as added; one with a `rejectStatus` isn't accepted.
  customer: (office, person) =>
    customersOf(office, person).flatMap(({ createTime, rejectStatus }) =>
      done(true, createTime, !rejectStatus),
    ),
  // Counts on the day of the viewing itself, and only once it is completed.
  watch: ({ viewings }, { id }) =>
    viewings.list.flatMap(({ operatorId, bandLookStatus, time }) =>
      done(operatorId === id && bandLookStatus === 'COMPLETE_BAND_LOOK', time),
    ),
  // Dated by `leftAt`, so a deal without that time isn't counted.
  turnover: (office, person) =>
    customersOf(office, person).flatMap(({ orderFollowTypeEnum, leftAt }) =>
      done(orderFollowTypeEnum === 'DEAL', leftAt),
    ),
  complaint: complaintsBy('createOperatorId'),
  complained: complaintsBy('respondentId'),
};

/** What he has added from one day to another, how much of it is accepted, and all that was by the end. */
export function countWork(office: Office, person: Person, measure: Measure, from: string, to: string) {
  const accepted = (all: Work[]) => all.filter(({ isAccepted }) => isAccepted).length;
  // Has no lower bound, because the total needs everything up to the end. Take accepted work on
  // the 1st and 5th and some undecided on the 6th: from the 4th to the 7th, 2 are added, 1 of them
  // is accepted, and the total is 2.
  const until = works[measure](office, person).filter(({ at }) => isUntil(at, to));
  const added = until.filter(({ at }) => isFrom(at, from));
  return { added: added.length, accepted: accepted(added), total: accepted(until) };
}

/** When the office first accepted something of this kind from him. */
export const firstWork = (office: Office, person: Person, measure: Measure) =>
  works[measure](office, person)
    .filter(({ isAccepted }) => isAccepted)
    .map(({ at }) => at)
    .toSorted((one, other) => one - other)
    .at(0);

/** His part of the commission for the contracts that his customers have signed in these days. */
export function earningsOf(office: Office, person: Person, from: string, to: string) {
  // Starts from his own customers, so a share in a contract of a colleague's customer isn't
  // included. Shares are matched by object identity: `person` must be the very object that the
  // contract holds, as a copy with the same id would earn nothing.
  const parts = customersOf(office, person)
    .flatMap((order) => contractsOf(office, order))
    .filter(({ signedAt }) => isFrom(signedAt, from) && isUntil(signedAt, to))
    .flatMap(({ shares }) => shares.filter((share) => share.person === person));
  // Without any shares the sum is 0.
  return parts.reduce((sum, { performance }) => sum + performance, 0);
}
