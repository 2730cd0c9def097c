import { viewedRoomName } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord } from '../../domain/viewings/viewings';

/** Rooms without an id are no rooms. */
export const roomsOf = ({ bandLookRoomDetailVOS: rooms }: BandLookRecord) =>
  rooms?.filter(({ roomId }) => roomId) ?? [];

/** What the server wants to know of a viewing that is called off. */
export const cancelRequest = (viewing: BandLookRecord) => ({
  orderId: viewing.orderId,
  bandLookId: viewing.bandLookId,
  bandLookTime: viewing.bandLookTime,
  clientName: viewing.customerName,
  clientPhone: viewing.customerPhone,
  roomIds: roomsOf(viewing).map(({ roomId }) => roomId),
  bandRoomNames: roomsOf(viewing).map(viewedRoomName),
});

/** Whether less than `editTime` milliseconds are left. Without such a limit a viewing can always be changed. */
export const isTooLate = ({ bandLookTime }: BandLookRecord, editTime: number, now = Date.now()) =>
  editTime > 0 && new Date(bandLookTime.replaceAll('-', '/')).getTime() - now < editTime;
