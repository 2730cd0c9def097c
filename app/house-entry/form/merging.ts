import { withEffects } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Merging } from '../../widgets/forms/newest/overNewest';

/** As the office shows the numbers that it knows. */
const starred = (phone: string) => phone.replace(/^(.{3}).{4}/, '$1****');

const place = ['cityId', 'cityCode', 'cityName', 'gardenId', 'gardenName', 'floors', 'floorName'] as const;
const owner = [
  'companyName',
  'developerId',
  'developerName',
  'rentalCompanyId',
  'rentalCompanyName',
] as const;
const outlet = ['brandId', 'brandName', 'websiteId', 'websiteName'] as const;

/** What the forms of a house need to know when a colleague has changed the same house. */
export const merging: Merging<HouseForm> = {
  follow: withEffects,
  lists: {
    roomContactSaveForms: {
      id: ({ contactId }) => contactId,
      says: ({ phone }) => starred(phone),
      single: 'major',
    },
    shopFeaturesTypeEnum: { says: (feature) => feature },
  },
  under: [
    ['buildingId', 'buildingName', ...place, 'roomNumber', 'actualUseEnum'],
    ['roomPropertyRightTypeEnum', ...owner, ...outlet],
    ['keyTypeEnum', 'keyTypeEnumDesc', 'keyRemark'],
    ['roomTenancyTypeEnum', 'roomTenancyAmount'],
  ],
};
