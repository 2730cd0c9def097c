import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';

/** The contacts with one that is new, or changed at its place. Only one of them can be the main one. */
export function withContact(contacts: readonly HouseContact[], contact: HouseContact, index?: number) {
  const others = contact.major ? contacts.map((other) => ({ ...other, major: false })) : contacts;
  return index === undefined
    ? [...others, contact]
    : others.map((other, at) => (at === index ? contact : other));
}

/** Takes a contact out. An edit tells the office whom it knows no more. */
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
