import { shortName } from '../geography/gardens.ts';
import type { House } from '../houses/stock/house.ts';

/** Where a house is, as notices and to-dos name it. */
export const placeOf = ({ garden, tower, roomNumber }: Pick<House, 'garden' | 'tower' | 'roomNumber'>) =>
  `${shortName(garden)} ${tower.name} ${roomNumber}`;

/** How a notification names a house, and leads to it. */
export const aboutHouse = (
  house: Pick<House, 'garden' | 'tower' | 'roomNumber' | 'roomId' | 'leaseTypeEnum'>,
) => ({
  name: placeOf(house),
  ids: { roomId: house.roomId, roomTentSaleType: house.leaseTypeEnum },
});
