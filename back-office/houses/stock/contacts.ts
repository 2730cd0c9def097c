/*
 * Invents the people whom a broker can reach about a house. Each detail is drawn under a name made
 * of the contact's index and the field, so contacts don't copy each other.
 */
import type { RoomContactRelation } from '../../../app/domain/houses/houses.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { strangersName } from '../../invention/names.ts';
import { inventedPhone } from '../../invention/phones.ts';

/** `number` is the real one. Brokers get it masked. */
export type Contact = {
  contactId: string;
  name: string;
  number: string;
  roomContactRelationEnum: RoomContactRelation;
  real: string;
  major: boolean;
};

/** The first is the owner, or works for the company that is. */
export function contactsOf(roomId: string, dice: FieldDice, isPersons: boolean): Contact[] {
  const known = dice('contacts').pick([0, 1, 1, 1, 2, 2, 3]);
  // A draw of 0, one in seven, gets a second throw that mostly turns it into 1, so few houses have
  // no contact.
  const amount = known || Number(dice('knows owner').chance(0.8));
  // Entry 0 is kept for the first contact; later ones draw from 1 to 3. So there is one owner at
  // most, but there can be several employees.
  const relations: RoomContactRelation[] = isPersons
    ? ['OWNER', 'KINSFOLK', 'AGENT', 'FRIEND']
    : ['EMPLOYEE', 'EMPLOYEE', 'AGENT', 'OTHER'];
  return Array.from({ length: amount }, (_, index) => {
    const about = (field: string) => dice(`contact ${index} ${field}`);
    return {
      contactId: `3${roomId}${index}`,
      name: strangersName(about('name')),
      number: inventedPhone(about('number')),
      roomContactRelationEnum: relations[index && about('relation').between(1, 3)],
      real: about('real').chance(0.6) ? 'Y' : 'N',
      major: !index,
    };
  });
}
