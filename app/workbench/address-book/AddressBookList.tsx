import type { ReactNode } from 'react';

import { get } from '../../core/http/request';
import { dial } from '../../core/native/other-apps/dial';
import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { PersonCard } from './PersonCard';

export const PERSONS = '/security/dailyOffice/addressBook/queryAddressBookPerson';

type Params = { orgLongNumber?: string; keyword?: string; querySubOrgPerson?: boolean };

type Props = {
  params: Params;
  /** Shown above the colleagues. */
  header?: ReactNode;
  /** Never loads the same page twice, not even when the list is pulled down. */
  isKept?: boolean;
};

/** A list of colleagues. A tap calls one. */
export function AddressBookList({ params, header, isKept = false }: Props) {
  const persons = usePages({
    path: PERSONS,
    fields: { ...params, pageSize: 20 },
    emptyStatus: header ? '' : 'no-data-search',
    staleTime: isKept ? Infinity : 0,
  });
  const open = useOpening();

  return (
    <PagedList
      query={isKept && !persons.status ? { ...persons, pull: () => {} } : persons}
      rowKey="id"
      separator
      header={header}
      {...dragHidesKeyboard}
      countText={null}
      endText={(persons.lastPage?.pageCount ?? 0) > 1 ? undefined : ''}
      renderRow={(person) => (
        <PersonCard
          person={person}
          keyword={params.keyword}
          onPress={() => open((signal) => findNumber(person.personId, signal))}
        />
      )}
    />
  );
}

/** Returns a function that calls. The number goes straight to the phone's dialler and is never shown. */
async function findNumber(personId: string, signal: AbortSignal) {
  const number = await get('/security/dailyOffice/addressBook/getPhoneByPersonId', { id: personId }, signal);
  return async () => {
    if (await dial(number))
      sendBuryingPointAndSave('INTERNAL_TOOLS', 'MAIL_LIST', 'QUERY_NUMBER', { 被查看人id: personId });
  };
}
