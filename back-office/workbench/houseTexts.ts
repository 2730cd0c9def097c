import { shortName } from '../geography/gardens.ts';
import type { House } from '../houses/stock/house.ts';

export const placeOf = ({ garden, tower, roomNumber }: Pick<House, 'garden' | 'tower' | 'roomNumber'>) =>
  `${shortName(garden)} ${tower.name} ${roomNumber}`;

/** The name of the house for a notification, and the ids by which a tap opens it. */
export const aboutHouse = (
  house: Pick<House, 'garden' | 'tower' | 'roomNumber' | 'roomId' | 'leaseTypeEnum'>,
) => ({
  name: placeOf(house),
  ids: { roomId: house.roomId, roomTentSaleType: house.leaseTypeEnum },
});
