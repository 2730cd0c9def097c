import { follow } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Merging } from '../../widgets/forms/newest/overNewest';

/** The office shows the numbers that it knows with stars. */
const ends = (phone: string) => `${phone.slice(0, 3)} ${phone.slice(-4)}`;

/** What the forms of a house need to know when a colleague has changed the same house. */
export const merging: Merging<HouseForm> = {
  follow,
  lists: {
    roomContactSaveForms: {
      id: ({ contactId }) => contactId,
      says: ({ phone }) => ends(phone),
      single: 'major',
    },
  },
  under: [['buildingId', 'buildingName', 'floors', 'floorName', 'roomNumber', 'actualUseEnum']],
};
