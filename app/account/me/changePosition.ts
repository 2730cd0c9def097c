import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { mayBeStored } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { tellLater } from '../../core/http/thenTell';
import { receivePerson, refreshPerson } from '../../core/session/session';
import type { PersonRecord, PositionLink } from '../../domain/persons/persons';

/** Rights, houses and customers depend on the position, so everything is loaded again. */
export async function changePosition({ id }: PositionLink, signal: AbortSignal) {
  try {
    await receivePerson(await post(APIS.changePosition, { id }, signal));
  } catch (error) {
    // The change may have arrived, or may still arrive later.
    const look = () => void refreshPerson().then(reloadAll, () => {});
    if (mayBeStored(error)) {
      look();
      tellLater(error, look);
    }
    throw error;
  }
  reloadAll();
}

function reloadAll() {
  emit('refreshHome');
  emit('listRefresh');
}

/**
 * The positions that the broker can change to. The same position in another team counts as a different one.
 */
export const otherPositions = ({ addPositionLinkModelList, positionId, orgId }: Partial<PersonRecord>) =>
  (addPositionLinkModelList ?? []).filter((link) => link.positionId !== positionId || link.orgId !== orgId);
