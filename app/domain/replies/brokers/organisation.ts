/*
 * Ties three address book paths to a `Takes` of request and answer, so code that looks up a path
 * gets both types together; nothing of it exists at run time.
 */
import type { PageResult } from '../../pages.ts';
import type { AddressBookPerson, OrgNode } from '../../persons/organisation.ts';
import type { Takes } from '../Takes.ts';

export type OrganisationReplies = {
  '/security/dailyOffice/addressBook/getOrgTreeByDataAuth': Takes<object, OrgNode>;
  '/security/dailyOffice/addressBook/queryAddressBookPerson': Takes<
    { orgLongNumber?: string; querySubOrgPerson?: boolean; keyword?: string },
    PageResult<AddressBookPerson>
  >;
  /** Null if he has no number. */
  '/security/dailyOffice/addressBook/getPhoneByPersonId': Takes<{ id: string }, string | null>;
};
