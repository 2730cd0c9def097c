/*
 * Writes the address in a house form as one line, from the garden down to the room.
 */
import { joined } from '../core/tool/texts';
import type { HouseForm } from '../domain/house-entry/houseForm';

type Address = Pick<HouseForm, 'gardenName' | 'buildingName' | 'floorName' | 'roomNumber'>;

/** As in "云澜大厦-A座-8层-801". */
export const addressText = ({ gardenName, buildingName, floorName, roomNumber }: Address) =>
  joined([gardenName, buildingName, floorName, roomNumber], '-');
