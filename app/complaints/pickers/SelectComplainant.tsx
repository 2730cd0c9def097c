/*
 * Sets up the keyword search for a person to accuse, and passes on the ids of those who hold a
 * role for the house.
 */
import { APIS } from '../../core/http/apis';
import { repeated } from '../../core/http/queryText';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { KeywordPickPage } from '../../widgets/pickers/search/KeywordPickPage';
import { personText } from '../form/accused';

/** Searches for the accused. */
export function SelectComplainant({ route: { params } }: ScreenProps<'SelectComplainant'>) {
  // The details are taken out here, and the other params go to the page unchanged.
  const { details, ...page } = params;
  const { expandId, appointPerson, entrustPerson, keyPerson } = details ?? {};
  // A role may be vacant, so empty ids are filtered out before sending. Without details the list
  // is empty.
  const holders = [expandId, appointPerson?.id, entrustPerson?.id, keyPerson?.id];
  return (
    <KeywordPickPage
      {...page}
      path={APIS.queryPersonByName}
      params={{ roomRoleIds: repeated(holders.filter((id) => !!id) as string[]) }}
      field="name"
      trigger="key"
      findsAll
      maxLength={50}
      rowKey="id"
      nameOf={personText}
    />
  );
}
