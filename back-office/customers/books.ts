import type { OrderFollowType } from '../../app/domain/customers/customers.ts';
import { crewOf, type Person } from '../account/persons.ts';
import type { Office } from '../office.ts';
import { openOrder } from './order.ts';

type Amounts = [OrderFollowType, amount: number, daysBetween: number][];

/** Place in the list of the first broker's customer who has the most calls, viewings and reports. */
export const BUSIEST = 13;

/**
 * By class: how many customers, and how many days lie between their first calls. The first broker has `many`,
 * so that his lists fill several pages.
 */
const many: Amounts = [
  ['FOLLOWING', 46, 1.2],
  ['PUT_OFF', 23, 6],
  ['NO_NEED', 9, 14],
  ['OTHER_RENTED', 7, 20],
  ['DEAL', 12, 30],
];
const few: Amounts = [
  ['FOLLOWING', 4, 5],
  ['PUT_OFF', 1, 30],
  ['DEAL', 1, 60],
];

/** Colleagues have been called some days earlier, so that a broker's list begins with his own customers. */
const DAYS_BEFORE = 8;

export function openCustomers({ account }: Pick<Office, 'account'>) {
  const crew = crewOf(account.persons);
  // Read only once: if the clock moved on, customers of the same hour could change places.
  const now = Date.now();
  let index = 0;
  const ordersOf = (owner: Person) =>
    (owner === crew[0] ? many : few).flatMap(([followType, amount, daysBetween]) =>
      Array.from({ length: amount }, (_, count) => {
        const others = crew.filter((person) => person !== owner);
        const followUps = index === BUSIEST ? 15 : undefined;
        const daysAgo = count * daysBetween + (owner === crew[0] ? 0 : DAYS_BEFORE);
        return openOrder({ index: index++, followType, now, daysAgo, followUps }, owner, others);
      }),
    );
  const list = crew.flatMap(ordersOf);
  const putOff = list.find(({ orderFollowTypeEnum }) => orderFollowTypeEnum === 'PUT_OFF')!;
  return {
    list,
    /** The class in which each customer was before. A leader who refuses the change puts him back. */
    classChanges: [
      { orderFollowId: '970001', orderId: putOff.orderId, from: 'FOLLOWING' as OrderFollowType },
    ],
  };
}
