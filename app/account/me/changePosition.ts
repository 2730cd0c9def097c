import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { CutOff, failureText } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { tellLater } from '../../core/http/thenTell';
import { untilKnown } from '../../core/http/untilKnown';
import { receivePerson, refreshPerson } from '../../core/session/session';
import { globalToast } from '../../core/toast';
import { joined } from '../../core/tool/texts';
import type { PersonRecord, PositionLink } from '../../domain/persons/persons';

/** Changes the position. If the broker has stopped waiting for it, he is told how it has ended. */
export async function changePosition(position: PositionLink, signal: AbortSignal) {
  const tell = (text: string) => globalToast.show(`切换职位：${text}`);
  const tellTaken = () => tell(`已切换到${positionText(position)}`);
  /** Shows the position that he has by now, and whether it is the wanted one. */
  async function look() {
    const person = await refreshPerson();
    reloadAll();
    return isHeld(position, person);
  }

  try {
    const person = await untilKnown(post(APIS.changePosition, { id: position.id }, signal), look);
    if (person !== true) {
      await receivePerson(person);
      reloadAll();
    }
  } catch (error) {
    if (error instanceof CutOff) void look().catch(() => {});
    tellLater(
      error,
      () =>
        void look()
          .then((isTaken) => isTaken && tellTaken())
          .catch(() => {}),
    );
    const reason = failureText(error);
    if (signal.aborted && reason) tell(reason);
    throw error;
  }
  if (signal.aborted) tellTaken();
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
