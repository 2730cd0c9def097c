import type { Person } from '../account/persons.ts';
import { allowed, type Asker, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import type { Order } from './order.ts';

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

/** Whoever comes along to a viewing gets to know the customer, also where he works with none of his own. */
const comesAlong = ({ office, person }: Asker, { orderId }: Order) =>
  office.viewings.list.some(
    (viewing) =>
      viewing.orderId === orderId &&
      viewing.bandLookStatus === 'APPOINT_BAND_LOOK' &&
      viewing.companionIds.includes(person.id),
  );

const worksWithCustomers = ({ currentAuthMap }: Person) => currentAuthMap.includes('KIV_ORDER_SELECT');

const isAmongHis = ({ office, person }: Asker, order: Order) =>
  worksWithCustomers(person) && (isShared(order, person) || isLedBy(office, order, person));

/** The customer, for all who may know of him. How to reach him is told to those who work with him. */
export function orderToRead(ask: Asker, id: unknown) {
  const order = orderWith(ask.office, id);
  return allowed<Order>(isAmongHis(ask, order) || comesAlong(ask, order), order);
}

/** The customer, for those who do something for him: his broker, partners and their leader. */
export function orderToHelp(ask: Asker, id: unknown) {
  const order = orderWith(ask.office, id);
  return allowed<Order>(isAmongHis(ask, order), order);
}

/** The customer, for those who work with him. */
export function orderToWorkOn({ office, person }: Asker, id: unknown) {
  const order = orderWith(office, id);
  return allowed<Order>(worksWithCustomers(person) && isShared(order, person), order);
}

/** Where several brokers share a customer, his owner alone decides what becomes of him. */
export function ownOrder(ask: Asker, id: unknown) {
  const order = orderToWorkOn(ask, id);
  return allowed<Order>(order.orderPersonId === ask.person.id, order);
}

/** The customer, for whoever leads his owner's team. */
export function orderToAudit({ office, person }: Asker, id: unknown) {
  const order = orderWith(office, id);
  return allowed<Order>(isLedBy(office, order, person), order);
}
