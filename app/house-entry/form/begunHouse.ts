import type { HouseForm } from '../../domain/house-entry/houseForm';
import { typedIfAny } from '../../domain/house-entry/typed';
import { differences, type Fields, pick } from '../../widgets/forms/record/edits';
import { isSamePerson, withKnownContact } from '../contacts/contactList';
import { claimIn, type HouseEntryParams } from '../params';
import { isAskedForEach } from './ownersPrice';

/** What was entered for a house before it turned out to be stored already. */
export type Begun = Partial<HouseForm>;

type Left = {
  stored: HouseForm;
  form: HouseForm;
  /** The fields that he has touched himself. */
  typed: Fields<HouseForm>;
};

const isPrice = (field: keyof HouseForm) => field === 'price' || field === 'unitPrice';

/**
 * What he takes along to another stored house: all of a new one, but of a stored one only what he has changed there, and
 * what he had `brought` to it.
 */
export function begunIn({ stored, form, typed }: Left, brought?: Begun): Begun {
  if (!stored.roomId) return form;
  // With another area that house has got another unit price, though he has entered no price for it.
  const isOwn = (field: keyof HouseForm) => !isPrice(field) || typed.some(isPrice);
  const { leaseTypeEnum, roomStatusEnum, roomStatusEnumDesc, includeAirConditioningFee } = form;
  const people = brought?.roomContactSaveForms ?? [];
  return {
    ...brought,
    ...pick(form, differences(stored, form).filter(isOwn)),
    leaseTypeEnum,
    roomStatusEnum,
    roomStatusEnumDesc,
    includeAirConditioningFee,
    roomContactSaveForms: form.roomContactSaveForms.flatMap((contact) =>
      contact.contactId ? people.filter((other) => isSamePerson(other, contact)) : contact,
    ),
  };
}

type Form = { now: () => Pick<Left, 'stored' | 'form'>; change: (part: Partial<HouseForm>) => void };

/** Puts a stored house back on the market with what he had begun: he wouldn't enter its price and its owner again. */
export function putBack(begun: Begun, params: HouseEntryParams, { now, change }: Form) {
  const { leaseTypeEnum, roomStatusEnum, roomContactSaveForms: contacts = [] } = begun;
  const { stored, form } = now();
  // What he had entered there before his session ended is newer than what the claim says.
  const own = claimIn(params) ? differences(stored, form) : [];
  const enter = (...fields: (keyof HouseForm)[]) => {
    if (begun[fields[0]] && !own.includes(fields[0])) change(pick(begun as HouseForm, fields));
  };
  const enterAmount = (field: 'coveredArea' | 'price' | 'unitPrice') => {
    if (typedIfAny(begun[field])) enter(field);
  };

  if (roomStatusEnum === leaseTypeEnum) enter('roomStatusEnum', 'roomStatusEnumDesc');
  if (claimIn(params)) enter('roomSourceEnum', 'roomSourceEnumDesc');
  enter('propertyFee', 'includeAirConditioningFee');
  enter('commissionContent');
  enter('remark');
  enterAmount('coveredArea');
  // Each follows from the other, so the last one stays as it is.
  enterAmount(isAskedForEach(params) ? 'price' : 'unitPrice');
  enterAmount(isAskedForEach(params) ? 'unitPrice' : 'price');

  const isOnly = !!claimIn(params) && contacts.length === 1;
  contacts
    .filter(({ phone }) => phone)
    .map((contact) => ({ ...contact, major: contact.major || isOnly }))
    .sort((one, other) => Number(one.major) - Number(other.major))
    .forEach((contact) =>
      change({ roomContactSaveForms: withKnownContact(now().form.roomContactSaveForms, contact) }),
    );
}
