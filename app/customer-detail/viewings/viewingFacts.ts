import { readDate } from '../../core/time/dates';
import type { CancelledViewing } from '../../domain/replies/customers/viewings';
import { viewedRoomName } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord } from '../../domain/viewings/viewings';

/** The server also sends empty rooms without an id. */
export const roomsOf = ({ bandLookRoomDetailVOS: rooms }: BandLookRecord) =>
  rooms?.filter(({ roomId }) => roomId) ?? [];

export const cancelRequest = (viewing: BandLookRecord): CancelledViewing => ({
  orderId: viewing.orderId,
  bandLookId: viewing.bandLookId,
  bandLookTime: viewing.bandLookTime,
  clientName: viewing.customerName,
  clientPhone: viewing.customerPhone,
  roomIds: roomsOf(viewing).map(({ roomId }) => roomId),
  bandRoomNames: roomsOf(viewing).map(viewedRoomName),
});

/** Whether less than `editTime` ms are left until the viewing. 0 sets no limit. */
export function isTooLate({ bandLookTime }: BandLookRecord, editTime: number, now = Date.now()) {
  const start = readDate(bandLookTime);
  return editTime > 0 && !!start && start.getTime() - now < editTime;
}
