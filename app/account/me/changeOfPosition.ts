import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { untilKnown } from '../../core/http/untilKnown';
import { queryClient } from '../../core/queryClient';
import { renewCustomerTypeRight } from '../../core/session/customerTypeRight';
import { receivePerson, refreshPerson } from '../../core/session/session';
import { joined } from '../../core/tool/texts';
import type { PersonRecord, PositionLink } from '../../domain/persons/persons';
import type { Change } from '../../widgets/changes/sendChange';
import { emptyRecords } from '../../widgets/details/useRecord';

export const changeOfPosition = (position: PositionLink): Change => ({
  record: 'position',
  act: position.id,
  about: `切换到${positionText(position)}`,
  async send(signal) {
    const isTaken = async () => isHeld(position, await refreshPerson());
    const person = await untilKnown(post(APIS.changePosition, { id: position.id }, signal), isTaken);
    forgetOldPosition();
    if (person !== true) await receivePerson(person);
  },
  tellOthers: reloadAll,
});

/** No screen may show or offer what was loaded for the other position. */
function forgetOldPosition() {
  // Not those of type "inactive": what loads only when asked, such as his coins, would vanish from the screen.
  queryClient.removeQueries({ predicate: (query) => !query.getObserversCount() });
  emptyRecords('Home');
  void renewCustomerTypeRight();
}

/** Rights, houses and customers depend on the position, so everything is loaded again. */
function reloadAll() {
  emit('refreshHome');
  emit('listRefresh');
}

export const positionText = ({ orgName, positionName }: PositionLink) => joined([orgName, positionName], '-');

/** The same position in another team counts as a different one. */
const isHeld = (link: PositionLink, { positionId, orgId }: Partial<PersonRecord>) =>
  link.positionId === positionId && link.orgId === orgId;

/** The positions that the broker can change to. */
export const otherPositions = (person: Partial<PersonRecord>) =>
  (person.addPositionLinkModelList ?? []).filter((link) => !isHeld(link, person));
