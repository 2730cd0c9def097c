import type { HouseContact } from '../../domain/house-entry/houseForm';

/** Adds a contact, or replaces the one at `index`. Only one can be the main contact. */
export function withContact(contacts: readonly HouseContact[], contact: HouseContact, index?: number) {
  const others = contact.major ? contacts.map((other) => ({ ...other, major: false })) : contacts;
  return index === undefined
    ? [...others, contact]
    : others.map((other, at) => (at === index ? contact : other));
}
