/*
 * Builds the opening state of the viewings in steps whose order matters: plans come from the
 * customers whom the crew is following, outings need the plans, and follow-ups and reports need
 * the finished list of viewings.
 */
import { crewOf, type Person } from '../account/persons.ts';
import type { Office } from '../office.ts';
import { openFollowUps } from './opening/followUps.ts';
import { openGroups } from './opening/groups.ts';
import { outingsOf } from './opening/outings.ts';
import { openPlans } from './opening/plans.ts';
import { openReports } from './opening/reports.ts';
import { openViewings } from './opening/viewings.ts';

export function openBooks(office: Pick<Office, 'account' | 'customers' | 'houses'>) {
  const crew = crewOf(office.account.persons);
  const followed = ({ id }: Person) =>
    office.customers.list.filter(
      (order) => order.orderPersonId === id && order.orderFollowTypeEnum === 'FOLLOWING',
    );
  const plans = crew.flatMap((broker) => openPlans(office, followed(broker)));
  const list = openViewings(office, outingsOf(office, crew, followed, plans));
  // Changes the customers' own orders in place. The filter keeps the order of the list, and
  // `openFollowUps` expects the oldest viewing first.
  for (const order of office.customers.list)
    order.followUps = openFollowUps(
      office,
      order,
      list.filter(({ orderId }) => orderId === order.orderId),
    );
  return {
    /** Viewings, both booked and finished. */
    list,
    plans,
    reports: openReports(office, list),
    groups: openGroups(office, crew),
  };
}
