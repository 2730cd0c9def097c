import type { HomeRedPoints } from '../../app/domain/replies/brokers/workbench.ts';
import type { Asker } from '../answers.ts';
import { packagesOf } from './whose.ts';

/** How many wait for this broker: his open leads, bought ones whom he has not called, and visitors who are new. */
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
