import type { FieldDice } from '../../dice.ts';
import { inventedName } from '../../names.ts';
import { labels } from '../labels.ts';

const relations = Object.values(labels.roomContactRelationEnum);

/** Those whom a broker calls about a house, with their numbers as only the office knows them. */
export function contactsOf(roomId: string, dice: FieldDice) {
  const amount = dice('contacts').pick([0, 1, 1, 1, 2, 2, 3]);
  return Array.from({ length: amount }, (_, index) => {
    const about = (field: string) => dice(`contact ${index} ${field}`);
    return {
      contactId: `3${roomId}${index}`,
      name: inventedName(about('name').between(0, 220)),
      number: `138${about('number').between(10_000_000, 99_999_999)}`,
      roomContactRelationEnumDesc: index ? about('relation').pick(relations) : relations[0],
      real: about('real').chance(0.6) ? 'Y' : 'N',
    };
  });
}

export type Contact = ReturnType<typeof contactsOf>[number];
