import type { LeaseType } from '../../../../domain/houses/houses';
import { type FilterValues, without } from '../../../../widgets/filters/more/sectionRules';

// The page "更多" stores each role as a flag.
const ROLES = ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_COMMITTEE_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'];

/** A house counts as the broker's own if he has one of these roles. */
export const myRoles = (leaseType: LeaseType) =>
  leaseType === 'SALE'
    ? ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM']
    : ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_KEY_ROOM'];

export const chosenRoles = (more: FilterValues) => ROLES.filter((role) => more[role]);

/** The filters of "更多" with these roles instead of the chosen ones. Houses without any can't be meant together with them. */
export const withRoles = (more: FilterValues, roles: string[]): FilterValues => ({
  ...without(more, roles.length ? ['nonRole', ...ROLES] : ROLES),
  ...Object.fromEntries(roles.map((role) => [role, true])),
});
