import { viewedRoomName } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord } from '../../domain/viewings/viewings';
import { readDate } from '../../widgets/dates/readDate';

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
export function isTooLate({ bandLookTime }: BandLookRecord, editTime: number, now = Date.now()) {
  const start = readDate(bandLookTime);
  return editTime > 0 && !!start && start.getTime() - now < editTime;
}
