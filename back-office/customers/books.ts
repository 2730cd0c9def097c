import type { OrderFollowType } from '../../app/domain/customers/customers.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { DAY, MINUTE } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { type Lease, openLeases } from './leases.ts';
import { openOrder } from './order.ts';

type Amounts = [OrderFollowType, amount: number, youngest: number, daysBetween: number][];

/** Place in the list of the first broker's customer who has the most calls, viewings and reports. */
export const BUSIEST = 13;

/**
 * By class: how many customers, how many days ago the last of them called, and how many days lie between their first
 * calls. The first broker has `many`, so that his lists fill several pages.
 */
const many: Amounts = [
  ['FOLLOWING', 46, 0, 1.2],
  ['PUT_OFF', 23, 22, 6],
  ['NO_NEED', 9, 26, 14],
  ['OTHER_RENTED', 7, 31, 20],
  ['DEAL', 12, 34, 30],
];
const few: Amounts = [
  ['FOLLOWING', 4, 0, 5],
  ['PUT_OFF', 1, 30, 0],
  ['DEAL', 1, 60, 0],
];

/** Colleagues have been called some days earlier, so that a broker's list begins with his own customers. */
const DAYS_BEFORE = 8;

/** Of the first broker's deals, those about shared offices. */
const SHARED = [1, 4];

export function openCustomers(office: Pick<Office, 'account' | 'houses'>) {
  const crew = crewOf(office.account.persons);
  // Read only once: if the clock moved on, customers of the same hour could change places.
  const now = Date.now();
  const leases: Lease[] = [];
  let index = 0;
  const ordersOf = (owner: Person, place: number) =>
    (place ? few : many).flatMap(([followType, amount, youngest, daysBetween]) =>
      Array.from({ length: amount }, (_, count) => {
        const orderId = String(600_001 + index);
        // Up to the next one's turn, or they would call in equal steps.
        const earlier = diceOf(orderId)('callTime').between(60, 1200) * Math.max(1, daysBetween / 1.2);
        const daysAgo = youngest + count * daysBetween + (place && DAYS_BEFORE + place * 0.6);
        const cameIn = now - daysAgo * DAY - earlier * MINUTE;
        const isShared = !place && SHARED.includes(count);
        const signed = followType === 'DEAL' ? openLeases(office, { orderId, cameIn, isShared }, leases) : [];
        leases.push(...signed);
        const others = crew.filter((person) => person !== owner);
        return openOrder(
          office,
          { index, orderId, now, cameIn, followType, lease: signed[0], isOpen: index++ === BUSIEST },
          owner,
          others,
        );
      }),
    );
  const list = crew.flatMap(ordersOf);
  const putOff = list.find(({ orderFollowTypeEnum }) => orderFollowTypeEnum === 'PUT_OFF')!;
  return {
    list,
    leases,
    /** The class in which each customer was before. A leader who refuses the change puts him back. */
    classChanges: [
      { orderFollowId: '970001', orderId: putOff.orderId, from: 'FOLLOWING' as OrderFollowType },
    ],
  };
}
