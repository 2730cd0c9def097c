import { crewOf, type Person } from '../account/persons.ts';
import type { Office } from '../office.ts';
import { openGroups } from './opening/groups.ts';
import { openPlans } from './opening/plans.ts';
import { openReports } from './opening/reports.ts';
import { openViewings } from './opening/viewings.ts';

export function openBooks(office: Pick<Office, 'account' | 'customers' | 'houses'>) {
  const crew = crewOf(office.account.persons);
  const followed = ({ id }: Person) =>
    office.customers.list.filter(
      (order) => order.orderPersonId === id && order.orderFollowTypeEnum === 'FOLLOWING',
    );
  const list = openViewings(office, crew, followed);
  return {
    /** Viewings, both booked and finished. */
    list,
    plans: crew.flatMap((broker) => openPlans(office, followed(broker))),
    reports: openReports(office, list),
    groups: openGroups(office, crew),
  };
}
