import type { PageResult } from '../../pages.ts';
import type { AddressBookPerson, OrgNode } from '../../persons/organisation.ts';

export type OrganisationReplies = {
  '/security/dailyOffice/addressBook/getOrgTreeByDataAuth': OrgNode;
  '/security/dailyOffice/addressBook/queryAddressBookPerson': PageResult<AddressBookPerson>;
  /** Empty for whoever left no number. */
  '/security/dailyOffice/addressBook/getPhoneByPersonId': string | null;
};
