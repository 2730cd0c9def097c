import type { Office } from '../office.ts';
import { openOwnLeads, type OwnLead } from './ownLeads.ts';
import { openPackages } from './packages.ts';
import { openPool, type PoolLead } from './pool.ts';
import { openTags, openVisitors } from './visitors/books.ts';

export function openLeads(office: Pick<Office, 'account' | 'houses' | 'customers'>) {
  return {
    /** Leads that were sent to one broker. */
    own: openOwnLeads(office),
    /** Those that are dealt with. They still count in figures, in place of the customers whom some have become. */
    done: [] as (OwnLead & { orderId?: string })[],
    pool: openPool(office),
    /** Leads of the pool that have become customers. Their numbers still count as looked up. */
    taken: [] as PoolLead[],
    packages: openPackages(office),
    visitors: openVisitors(office),
    visitorTags: openTags(),
  };
}
