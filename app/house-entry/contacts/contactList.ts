import type { HouseContact } from '../../domain/house-entry/houseForm';
import { mayBeSamePhone } from '../../domain/persons/phoneMasks';

/** Adds a contact, or replaces the one at `index`. Only one can be the main contact. */
export function withContact(contacts: readonly HouseContact[], contact: HouseContact, index?: number) {
  const others = contact.major ? contacts.map((other) => ({ ...other, major: false })) : contacts;
  return index === undefined
    ? [...others, contact]
    : others.map((other, at) => (at === index ? contact : other));
}

/** Stored numbers come masked, and so only the name tells whether it is he. */
export const isSamePerson = (one: HouseContact, other: HouseContact) =>
  one.name === other.name && mayBeSamePhone(one.phone, other.phone);

/** Adds a contact whom the house may have already. Then he only becomes the main one. */
export function withKnownContact(contacts: readonly HouseContact[], contact: HouseContact) {
  const index = contacts.findIndex((other) => isSamePerson(other, contact));
  if (index < 0) return withContact(contacts, contact);
  return contact.major ? withContact(contacts, { ...contacts[index], major: true }, index) : contacts;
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
