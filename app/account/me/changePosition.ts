import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { type PersonRecord, type PositionLink, savePerson } from '../../core/session/person';
import { refreshBusinessCard } from '../../core/session/session';

/** With another position the broker has other rights, and other houses and customers. */
export async function changePosition({ id }: PositionLink) {
  const person = await post<PersonRecord>(APIS.changePosition, { id });
  await savePerson(person);
  emit('refreshPermission');
  emit('refreshHome');
  emit('listRefresh');
  void refreshBusinessCard(person);
}

/** The positions that the broker could take now. The same position in another team is another one. */
export const otherPositions = ({ addPositionLinkModelList, positionId, orgId }: Partial<PersonRecord>) =>
  (addPositionLinkModelList ?? []).filter((link) => link.positionId !== positionId || link.orgId !== orgId);
