import type { Person } from '../account/persons.ts';
import { allowed, type Asker, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import type { Order } from './order.ts';

export function customerWith({ customers }: Pick<Office, 'customers'>, id: unknown) {
  const order = customers.list.find(({ orderId }) => orderId === String(id));
  if (!order) throw new Refusal('E0001', '客户不存在');
  return order;
}

/** Whether the broker works with the customer, as his owner or as a partner. */
export const isCustomerOf = ({ orderPersonId, cooperatorIds }: Order, { id }: Person) =>
  orderPersonId === id || cooperatorIds.includes(id);

/** Whether the customer is shared and this broker is one of those who share him. */
export const isPartner = (order: Order, person: Person) =>
  order.cooperatorIds.length > 0 && isCustomerOf(order, person);

/** Whether the customer belongs to somebody in the team that this broker leads. */
export function isLedBy({ account }: Office, order: Order, person: Person) {
  const owner = account.persons.find(({ id }) => id === order.orderPersonId);
  return person.positionNumber === 'TEAM_LEADER' && owner?.orgId === person.orgId;
}

/** Whether the broker goes along to one of the customer's viewings, even without customers of his own. */
const joinsViewingOf = ({ office, person }: Asker, { orderId }: Order) =>
  office.viewings.list.some(
    (viewing) =>
      viewing.orderId === orderId &&
      viewing.bandLookStatus === 'APPOINT_BAND_LOOK' &&
      viewing.companionIds.includes(person.id),
  );

const worksWithCustomers = ({ currentAuthMap }: Person) => currentAuthMap.includes('KIV_ORDER_SELECT');

const isAmongHis = ({ office, person }: Asker, order: Order) =>
  worksWithCustomers(person) && (isCustomerOf(order, person) || isLedBy(office, order, person));

/** The customer, for all who may read about him. His phone numbers are only for those who work with him. */
export function customerToRead(ask: Asker, id: unknown) {
  const order = customerWith(ask.office, id);
  return allowed<Order>(isAmongHis(ask, order) || joinsViewingOf(ask, order), order);
}

/** The customer, for those who work with him and for the leader of their team. */
export function customerToHelp(ask: Asker, id: unknown) {
  const order = customerWith(ask.office, id);
  return allowed<Order>(isAmongHis(ask, order), order);
}

/** The customer, for those who work with him. */
export function customerToWorkOn({ office, person }: Asker, id: unknown) {
  const order = customerWith(office, id);
  return allowed<Order>(worksWithCustomers(person) && isCustomerOf(order, person), order);
}

/** The customer, for his owner alone. */
export function ownCustomer(ask: Asker, id: unknown) {
  const order = customerToWorkOn(ask, id);
  return allowed<Order>(order.orderPersonId === ask.person.id, order);
}

/** The customer, for the leader of his owner's team. */
export function customerToAudit({ office, person }: Asker, id: unknown) {
  const order = customerWith(office, id);
  return allowed<Order>(isLedBy(office, order, person), order);
}
