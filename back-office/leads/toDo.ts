import type { HomeRedPoints } from '../../app/domain/replies/brokers/workbench.ts';
import type { Asker } from '../answers.ts';
import { packagesOf } from './whose.ts';

/** For the red dots: open leads, bought ones that he hasn't called, and new visitors. */
export function leadsToDo(ask: Asker): HomeRedPoints {
  const { own, visitors } = ask.office.leads;
  const isOwn = ({ ownerId }: { ownerId: string }) => ownerId === ask.person.id;
  const bought = packagesOf(ask).flatMap(({ leads }) => leads);
  return {
    clue: own.filter(isOwn).length,
    notConnectClueManagements: bought.filter(({ tag }) => tag === 'NOT_CONTACT').length,
    visitor: visitors.filter((visitor) => isOwn(visitor) && !visitor.isRead && !visitor.isBlack).length,
  };
}
