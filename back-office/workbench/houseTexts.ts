import { shortName } from '../geography/gardens.ts';
import type { House } from '../houses/stock/house.ts';

/** Where a house is, as notices and to-dos name it. */
export const placeOf = ({ garden, tower, roomNumber }: Pick<House, 'garden' | 'tower' | 'roomNumber'>) =>
  `${shortName(garden)} ${tower.name} ${roomNumber}`;
