/*
 * Makes the cooperation groups that exist at the start. Customers with cooperators get a confirmed
 * group, and three more orders get groups whose shares are still unanswered. The order of steps
 * matters, because the busiest customer may first be given a cooperator, which both later
 * selections look at.
 */
import type { Person } from '../../account/persons.ts';
import { atWork, HOUR, MINUTE } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Order } from '../../customers/order.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import type { Group } from '../group.ts';

type Shares = Record<string, number>;

/** Brokers agree on their shares soon after the first call. Who still has to answer was asked not long ago. */
function openGroup(order: Order, shares: Shares, status: 'CONFIRM_STATUS' | 'WAIT_CONFIRM_STATUS') {
  const isAgreed = status === 'CONFIRM_STATUS';
  const asked = isAgreed ? order.cameIn : Date.now() - diceOf(order.orderId)('asked').between(2, 20) * HOUR;
  // The order keeps what the shares leave: 30 and 20 leave 50.
  return {
    orderId: order.orderId,
    ration: 100 - Object.values(shares).reduce((sum, ration) => sum + ration, 0),
    cooperators: Object.entries(shares).map(([personId, ration]) => ({ personId, ration, status })),
    createTime: atWork(asked + 15 * MINUTE),
    effectTime: isAgreed ? atWork(asked + 45 * MINUTE) : null,
  };
}

/** Every shared customer has a group in force. Three more wait for answers. */
export function openGroups({ customers }: Pick<Office, 'customers'>, crew: Person[]): Group[] {
  const [first, one, other, third, fourth] = crew.map(({ id }) => id);
  const busiest = customers.list[BUSIEST];
  // Written to the customer himself, and before `inForce` is computed, so that he has a confirmed
  // group as well as a waiting one.
  if (!busiest.cooperatorIds.length) busiest.cooperatorIds = [other];
  const ownOf = (personId: string) =>
    customers.list.find((order) => order.orderPersonId === personId && !order.cooperatorIds.length)!;

  // With 40 for each cooperator, one leaves the order 60 and two leave it 20.
  const inForce = customers.list
    .filter(({ cooperatorIds }) => cooperatorIds.length)
    .map((order) =>
      openGroup(order, Object.fromEntries(order.cooperatorIds.map((id) => [id, 40])), 'CONFIRM_STATUS'),
    );
  const waiting: [Order, Shares][] = [
    [busiest, { [third]: 30, [fourth]: 20 }],
    [ownOf(one), { [first]: 50 }],
    [ownOf(other), { [first]: 30, [third]: 20 }],
  ];
  // Confirmed groups come first, so the waiting ones take the last three numbers.
  return [
    ...inForce,
    ...waiting.map(([order, shares]) => openGroup(order, shares, 'WAIT_CONFIRM_STATUS')),
  ].map((group, index) => ({ cooperationGroupId: String(900_001 + index), ...group }));
}
