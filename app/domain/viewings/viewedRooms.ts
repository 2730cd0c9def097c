import { firstName, floorNames } from '../houses/names.ts';

/** Fields of a room that bookings, stored viewings and reports have in common. */
type ViewedRoom = {
  gardenName?: string | null;
  buildingName?: string | null;
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  websiteName?: string | null;
  /** The name of a shared office's product: `name` in bookings, `shareName` in stored viewings. */
  name?: string | null;
  shareName?: string | null;
};

/** The rooms of a stored viewing. The server also sends empty ones without an id. */
export const knownRooms = <Room extends { roomId: string }>(rooms?: readonly Room[] | null) =>
  rooms?.filter(({ roomId }) => roomId) ?? [];

/** As in "(8层,9层)", if whole floors are let. */
export const showFloor = ({ roomNumber, floors }: ViewedRoom) =>
  roomNumber === '整层' && floors?.length ? `(${floorNames(floors)})` : '';

/** The room number, or the outlet and product if it is a shared office. */
export function roomInBuilding(room: ViewedRoom) {
  const product = room.name ?? room.shareName;
  return product || !room.roomNumber
    ? `${room.websiteName ?? ''}${product ?? ''}`
    : room.roomNumber + showFloor(room);
}

export const viewedRoomText = (room: ViewedRoom) =>
  firstName(room.gardenName) + (room.buildingName ?? '') + roomInBuilding(room);

/** The name that the server expects: with all names of the building, but without floors. */
export const viewedRoomName = ({ gardenName, buildingName, roomNumber, websiteName, ...room }: ViewedRoom) =>
  [
    gardenName,
    buildingName,
    ...(websiteName ? [websiteName, room.name ?? room.shareName] : [roomNumber]),
  ].join('');
