import type { Person } from '../account/persons.ts';
import { type Ask, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import type { Order } from './order.ts';

type Asker = Pick<Ask, 'office' | 'person'>;

export function orderWith({ customers }: Pick<Office, 'customers'>, id: unknown) {
  const order = customers.list.find(({ orderId }) => orderId === String(id));
  if (!order) throw new Refusal('E0001', '客户不存在');
  return order;
}

/** Whose customer it is: the broker's own, or one in whom he has a share. */
export const isShared = ({ orderPersonId, cooperatorIds }: Order, { id }: Person) =>
  orderPersonId === id || cooperatorIds.includes(id);

/** Whether the broker has to do with a customer whom several share. To all others he is nobody's partner. */
export const isPartner = (order: Order, person: Person) =>
  order.cooperatorIds.length > 0 && isShared(order, person);

/** Leaders also see what their team is working on. */
export function isLedBy({ account }: Office, order: Order, person: Person) {
  const owner = account.persons.find(({ id }) => id === order.orderPersonId);
  return person.positionNumber === 'TEAM_LEADER' && owner?.orgId === person.orgId;
}

const allow = (isAllowed: boolean, order: Order) => {
  if (!isAllowed) throw new Refusal('E0007', '权限不足');
  return order;
};

/** The customer, if the broker may change anything about him. */
export function sharedOrderWith({ office, person }: Asker, id: unknown) {
  const order = orderWith(office, id);
  return allow(isShared(order, person), order);
}

/** The customer, if the broker may read what there is about him. */
export function seenOrderWith({ office, person }: Asker, id: unknown) {
  const order = orderWith(office, id);
  return allow(isShared(order, person) || isLedBy(office, order, person), order);
}
