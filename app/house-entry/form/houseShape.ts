import { priceOf, unitPriceOf } from '../../domain/house-entry/arithmetic';
import { alwaysCount, withEffects } from '../../domain/house-entry/changes';
import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';
import { mayBeSamePhone } from '../../domain/persons/phoneMasks';
import { differences, type Shape } from '../../widgets/forms/record/edits';

const place = ['cityId', 'cityCode', 'cityName', 'gardenId', 'gardenName', 'floors', 'floorName'] as const;
const owner = [
  'companyName',
  'developerId',
  'developerName',
  'rentalCompanyId',
  'rentalCompanyName',
] as const;
const outlet = ['brandId', 'brandName', 'websiteId', 'websiteName'] as const;

const isSameContact = (one: HouseContact, other: HouseContact) =>
  one.contactId && other.contactId
    ? one.contactId === other.contactId
    : mayBeSamePhone(one.phone, other.phone);

/** Of the total and the unit price the one that he has typed last stays, and the other follows, unless they agree. */
function withAgreeingPrices(form: HouseForm, own: readonly (keyof HouseForm)[]): HouseForm {
  const last = own.find((field) => field === 'price' || field === 'unitPrice');
  const following = { price: unitPriceOf(form), unitPrice: priceOf(form) };
  const doAgree = Object.values(following).some((part) => !differences(form, { ...form, ...part }).length);
  return last && !doAgree ? { ...form, ...following[last] } : form;
}

/** What of a house belongs together when two brokers change it at the same time. */
export const shape: Shape<HouseForm> = {
  follow: withEffects,
  alwaysCount,
  settle: withAgreeingPrices,
  lists: { roomContactSaveForms: isSameContact, shopFeaturesTypeEnum: Object.is },
  single: { roomContactSaveForms: 'major' },
  together: [
    ['buildingId', 'buildingName', ...place, 'roomNumber', 'actualUseEnum'],
    ['roomPropertyRightTypeEnum', ...owner, ...outlet],
    ['keyTypeEnum', 'keyTypeEnumDesc', 'keyRemark'],
    ['roomTenancyTypeEnum', 'roomTenancyAmount'],
  ],
};
