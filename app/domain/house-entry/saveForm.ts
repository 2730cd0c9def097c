import type {
  ContactChange,
  HouseContact,
  HouseForm,
  HouseOutlet,
  HouseTerms,
  RoomSaveForm,
} from './houseForm.ts';

const ofOutlet = [
  'brandId',
  'brandName',
  'websiteId',
  'websiteName',
] as const satisfies (keyof HouseOutlet)[];
const ofPrice = ['price', 'unitPrice', 'powerPrice', 'waterPrice'] as const;
/** Terms that only the form of a house to let has. */
export const ofRent = [
  'roomPaymentWayEnum',
  'roomPaymentMoneyEnum',
  'freeDays',
  'roomTenancyAmount',
  'roomTenancyTypeEnum',
  'increasePoint',
  'increasePointRemark',
] as const satisfies (keyof HouseTerms)[];

/** Fields that aren't sent: names that only the broker reads, and marks that only the form needs. */
const notSent = [
  'gardenName',
  'buildingName',
  'floorName',
  'developerName',
  'isCountStation',
  'invalidRoomEdit',
];
const isNotSent = (field: string) => field.endsWith('Desc') || notSent.includes(field);

const part = <Form extends object, Field extends keyof Form>(form: Form, fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, form[field] ?? null])) as Pick<Form, Field>;

/** What the form sends to the office. */
export function saveFormOf(form: HouseForm): RoomSaveForm {
  const isSale = form.leaseTypeEnum === 'SALE';
  const nested: string[] = [...ofOutlet, ...ofPrice, ...ofRent, 'saleRoomPriceTypeEnum'];
  const facts = Object.entries(form).filter(([field]) => !nested.includes(field) && !isNotSent(field));
  return {
    ...(Object.fromEntries(facts) as Omit<RoomSaveForm, 'roomRentSaveForm' | 'roomShareOfficeForm'>),
    roomRentSaveForm: part(form, [...ofPrice, ...(isSale ? (['saleRoomPriceTypeEnum'] as const) : ofRent)]),
    roomShareOfficeForm: isSale ? null : part(form, ofOutlet),
  };
}

const emptied = [
  'usageRate',
  'officePattern',
  'openPattern',
  'freeDays',
  'increasePoint',
  'roomTenancyAmount',
] as const;

/** The server wants null where one of these was emptied. All other numbers may come as empty texts. */
export const withoutBlanks = (form: HouseForm): HouseForm => ({
  ...form,
  ...Object.fromEntries(emptied.filter((field) => form[field] === '').map((field) => [field, null])),
});

/** The contacts that are new, renamed or removed. */
export function contactChanges(contacts: readonly HouseContact[], before: readonly HouseContact[]) {
  const isRenamed = ({ contactId, name }: HouseContact) =>
    before.some((stored) => stored.contactId === contactId && stored.name !== name);
  const contactForSave = contacts
    .filter(({ contactId }) => !contactId)
    .map(({ name, phone, roomContactRelationEnum, major }): ContactChange => ({
      name,
      id: phone,
      more: roomContactRelationEnum,
      major,
    }));
  const contactForEdit = contacts
    .filter((contact) => contact.contactId && isRenamed(contact))
    .map(({ contactId, name, major }): ContactChange => ({ id: contactId!, name, major }));
  const contactForDelete = before
    .filter((stored) => !contacts.some(({ contactId }) => contactId === stored.contactId))
    .map(({ name, phone, roomContactRelationEnum }): ContactChange => ({
      name,
      id: phone,
      more: roomContactRelationEnum,
    }));
  return {
    ...(contactForSave.length && { contactForSave }),
    contactForEdit,
    ...(contactForDelete.length && { contactForDelete }),
  };
}
