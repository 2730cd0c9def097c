import { type Asker, Refusal } from '../answers.ts';
import { customerToHelp, customerToRead, customerToWorkOn, ownCustomer } from '../customers/whose.ts';
import { houseToRead, productToRead } from '../houses/whose.ts';
import { deskOf } from './agents.ts';
import { groupWith } from './group.ts';
import type { Report } from './reports.ts';
import { idOf, isProduct, type Room, roomWith } from './rooms.ts';
import type { Viewing } from './viewing.ts';

/*
 * Viewings, reports, plans and commission groups can be read by all who may read about their
 * customer. His leader can change reports and plans; everything else only those who work with him.
 */

function viewingWith({ office }: Asker, id: unknown): Viewing {
  const viewing = office.viewings.list.find(({ bandLookId }) => bandLookId === String(id));
  if (!viewing) throw new Refusal('E0001', '带看不存在或已取消');
  return viewing;
}

/** Also for companions, to whom the customer itself may be closed. */
export function viewingToRead(ask: Asker, id: unknown) {
  const viewing = viewingWith(ask, id);
  if (!viewing.companionIds.includes(ask.person.id)) customerToRead(ask, viewing.orderId);
  return viewing;
}

export function viewingToChange(ask: Asker, id: unknown) {
  const viewing = viewingWith(ask, id);
  return { viewing, order: customerToWorkOn(ask, viewing.orderId) };
}

function reportWith({ office }: Asker, id: unknown): Report {
  const report = office.viewings.reports.find(({ bandReportId }) => bandReportId === String(id));
  if (!report) throw new Refusal('E0001', '报备不存在');
  return report;
}

export function reportToRead(ask: Asker, id: unknown) {
  const report = reportWith(ask, id);
  customerToRead(ask, report.orderId);
  return report;
}

export function reportToChange(ask: Asker, id: unknown) {
  const report = reportWith(ask, id);
  customerToHelp(ask, report.orderId);
  return report;
}

export function planToChange(ask: Asker, id: unknown) {
  const plan = ask.office.viewings.plans.find((each) => each.id === String(id));
  if (!plan) throw new Refusal('E0001', '看房方案不存在');
  customerToHelp(ask, plan.orderId);
  return plan;
}

export function groupToRead(ask: Asker, id: unknown) {
  const group = groupWith(ask.office, id);
  customerToRead(ask, group.orderId);
  return group;
}

export function groupToChange(ask: Asker, id: unknown) {
  const group = groupWith(ask.office, id);
  return { group, order: ownCustomer(ask, group.orderId) };
}

/** A house or a product of a shared office. */
export const roomToRead = (ask: Asker, id: unknown): Room =>
  isProduct(roomWith(ask.office, id)) ? productToRead(ask, id) : houseToRead(ask, id);

/** The building or outlet, for brokers who may see what is let there. */
export function deskToRead(ask: Asker, id: unknown) {
  const { list, products } = ask.office.houses;
  const room = [...list, ...products].find((one) => deskOf(one) === String(id));
  if (!room) throw new Refusal('E0001', '楼栋不存在');
  return deskOf(roomToRead(ask, idOf(room)));
}
