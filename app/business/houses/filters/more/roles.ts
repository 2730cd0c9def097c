import type { LeaseType } from '../../../../domain/houses/houses';
import { type FilterValues, without } from '../../../../widgets/filters/more/sectionRules';

// The page "更多" keeps each role in a field of its own.
const ROLES = ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_COMMITTEE_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'];

/** The roles that make a house the broker's own. */
export const myRoles = (leaseType: LeaseType) =>
  leaseType === 'SALE'
    ? ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM']
    : ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_KEY_ROOM'];

export const chosenRoles = (more: FilterValues) => ROLES.filter((role) => more[role]);

/** The "更多" filters with these roles in place of any others. */
export const withRoles = (more: FilterValues, roles: string[]): FilterValues => ({
  ...without(more, ['nonRole', ...ROLES]),
  ...Object.fromEntries(roles.map((role) => [role, true])),
});
