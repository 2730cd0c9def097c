import type { BandLookRecord, BandLookRoom } from '../../domain/viewings';

/** Some buildings have several names, set apart by commas. */
const firstName = (names: string) => names.split(/[,，]/)[0];

/** Rooms without an id are no rooms. */
export const roomsOf = ({ bandLookRoomDetailVOS: rooms }: BandLookRecord) =>
  rooms?.filter(({ roomId }) => roomId) ?? [];

const nameIn = ({ buildingName, roomNumber, websiteName, shareName }: BandLookRoom) =>
  [buildingName, ...(roomNumber ? [roomNumber] : [websiteName, shareName])].filter(Boolean).join('');

/** A house as brokers call it. Whole floors say which. */
export function roomText(room: BandLookRoom) {
  const floors = room.roomNumber === '整层' && room.floors?.map(({ name }) => name).join(',');
  return firstName(room.gardenName) + nameIn(room) + (floors ? `(${floors})` : '');
}

/** What the server wants to know of a viewing that is called off. */
export const cancelRequest = (viewing: BandLookRecord) => ({
  orderId: viewing.orderId,
  bandLookId: viewing.bandLookId,
  bandLookTime: viewing.bandLookTime,
  clientName: viewing.customerName,
  clientPhone: viewing.customerPhone,
  roomIds: roomsOf(viewing).map(({ roomId }) => roomId),
  bandRoomNames: roomsOf(viewing).map((room) => room.gardenName + nameIn(room)),
});

/** Whether less than `editTime` milliseconds are left. Without such a limit a viewing can always be changed. */
export const isTooLate = ({ bandLookTime }: BandLookRecord, editTime: number, now = Date.now()) =>
  editTime > 0 && new Date(bandLookTime.replaceAll('-', '/')).getTime() - now < editTime;
