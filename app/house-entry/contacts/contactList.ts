import type { HouseContact } from '../../domain/house-entry/houseForm';

/** Adds a contact, or replaces the one at `index`. Only one can be the main contact. */
export function withContact(contacts: readonly HouseContact[], contact: HouseContact, index?: number) {
  const others = contact.major ? contacts.map((other) => ({ ...other, major: false })) : contacts;
  return index === undefined
    ? [...others, contact]
    : others.map((other, at) => (at === index ? contact : other));
}

/** Removes a contact. If it had taken the place of the stored main contact, that one is it again. */
export function withoutContact(
  contacts: readonly HouseContact[],
  index: number,
  stored: readonly HouseContact[],
) {
  const others = contacts.filter((_, at) => at !== index);
  const former = stored.find(({ major }) => major)?.contactId;
  const isAgain = ({ contactId }: HouseContact) => !!former && contactId === former;
  return contacts[index].major
    ? others.map((other) => (isAgain(other) ? { ...other, major: true } : other))
    : others;
}
