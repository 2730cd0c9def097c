import { firstName, floorNames } from '../houses/names.ts';

/** As far as a viewing's houses, its stored rooms and its reports have them. */
type ViewedRoom = {
  gardenName?: string | null;
  buildingName?: string | null;
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  websiteName?: string | null;
  /** A shared-office product is called `name` in a booking and `shareName` in stored viewings. */
  name?: string | null;
  shareName?: string | null;
};

/** "(8层,9层)" behind whole floors. */
export const showFloor = ({ roomNumber, floors }: ViewedRoom) =>
  roomNumber === '整层' && floors?.length ? `(${floorNames(floors)})` : '';

/** What tells a room from others in its building: its number, or the outlet and the product of a shared office. */
export function roomInBuilding(room: ViewedRoom) {
  const product = room.name ?? room.shareName;
  return product || !room.roomNumber
    ? `${room.websiteName ?? ''}${product ?? ''}`
    : room.roomNumber + showFloor(room);
}

/** A room in one line. */
export const viewedRoomText = (room: ViewedRoom) =>
  firstName(room.gardenName) + (room.buildingName ?? '') + roomInBuilding(room);

/** As the server wants it named: with all names of the building, without the floors. */
export const viewedRoomName = ({ gardenName, buildingName, roomNumber, websiteName, ...room }: ViewedRoom) =>
  [
    gardenName,
    buildingName,
    ...(websiteName ? [websiteName, room.name ?? room.shareName] : [roomNumber]),
  ].join('');
