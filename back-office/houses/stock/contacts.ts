import type { RoomContactRelation } from '../../../app/domain/houses/houses.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { inventedName } from '../../invention/names.ts';
import { valuesOf } from '../labels.ts';

/** `number` is the real one. Brokers get it masked. */
export type Contact = {
  contactId: string;
  name: string;
  number: string;
  roomContactRelationEnum: RoomContactRelation;
  real: string;
  major: boolean;
};

/** The brokers have the names before this one. */
const FIRST_NAME = 70;

const nameOf = (index: number) => inventedName(index < FIRST_NAME ? index + FIRST_NAME : index);

export function contactsOf(roomId: string, dice: FieldDice): Contact[] {
  const known = dice('contacts').pick([0, 1, 1, 1, 2, 2, 3]);
  const amount = known || Number(dice('knows owner').chance(0.8));
  return Array.from({ length: amount }, (_, index) => {
    const about = (field: string) => dice(`contact ${index} ${field}`);
    return {
      contactId: `3${roomId}${index}`,
      name: nameOf(about('name').between(0, 220)),
      number: `138${about('number').between(10_000_000, 99_999_999)}`,
      roomContactRelationEnum: index ? about('relation').pick(valuesOf.roomContactRelationEnum) : 'OWNER',
      real: about('real').chance(0.6) ? 'Y' : 'N',
      major: !index,
    };
  });
}
