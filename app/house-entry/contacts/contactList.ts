import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';

/** Adds a contact, or replaces the one at `index`. Only one can be the main contact. */
export function withContact(contacts: readonly HouseContact[], contact: HouseContact, index?: number) {
  const others = contact.major ? contacts.map((other) => ({ ...other, major: false })) : contacts;
  return index === undefined
    ? [...others, contact]
    : others.map((other, at) => (at === index ? contact : other));
}

/** Removes a contact. An edit also has to send which one was removed. */
export function withoutContact(form: HouseForm, index: number, isEdit: boolean): Partial<HouseForm> {
  const { roomContactSaveForms: contacts, contactForDelete } = form;
  const { contactId, phone, roomContactRelationEnum, name } = contacts[index];
  return {
    roomContactSaveForms: contacts.filter((_, at) => at !== index),
    ...(isEdit &&
      contactId && {
        contactForDelete: [...(contactForDelete ?? []), { id: phone, more: roomContactRelationEnum, name }],
      }),
  };
}
