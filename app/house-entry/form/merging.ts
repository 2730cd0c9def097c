/*
 * Holds the rules for merging a house form with a colleague's newer version as plain data: the
 * effects of a change, how list items are identified, and which fields are grouped.
 */
import { withEffects } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Merging } from '../../widgets/forms/newest/overNewest';

/** Masks a number as the server does. */
const masked = (phone: string) => phone.replace(/^(.{3}).{4}/, '$1****');

/**
 * Spread into the address group below, so a field added here joins the building and the room
 * number there.
 */
const place = ['cityId', 'cityCode', 'cityName', 'gardenId', 'gardenName', 'floors', 'floorName'] as const;
const owner = [
  'companyName',
  'developerId',
  'developerName',
  'rentalCompanyId',
  'rentalCompanyName',
] as const;
const outlet = ['brandId', 'brandName', 'websiteId', 'websiteName'] as const;

/** How the form is merged with what a colleague has saved meanwhile. */
export const merging: Merging<HouseForm> = {
  follow: withEffects,
  lists: {
    roomContactSaveForms: {
      id: ({ contactId }) => contactId,
      // A full number and its masked form give the same text: 13900000002 becomes 139****0002, and
      // masking that again changes nothing.
      says: ({ phone }) => masked(phone),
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
