/*
 * Turns a viewing into the request that cancels it, and tells whether it is too late for a change.
 */
import { readDate } from '../../core/time/dates';
import type { CancelledViewing } from '../../domain/replies/customers/viewings';
import { knownRooms, viewedRoomName } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord } from '../../domain/viewings/viewings';

export function cancelRequest(viewing: BandLookRecord): CancelledViewing {
  // Ids and names are both taken from this one filtered list, so the same index means the same
  // room in each.
  const rooms = knownRooms(viewing.bandLookRoomDetailVOS);
  return {
    orderId: viewing.orderId,
    bandLookId: viewing.bandLookId,
    bandLookTime: viewing.bandLookTime,
    clientName: viewing.customerName,
    clientPhone: viewing.customerPhone,
    roomIds: rooms.map(({ roomId }) => roomId),
    bandRoomNames: rooms.map(viewedRoomName),
  };
}

/** Whether less than `editTime` ms are left until the viewing. 0 sets no limit. */
export function isTooLate({ bandLookTime }: BandLookRecord, editTime: number, now = Date.now()) {
  const start = readDate(bandLookTime);
  // A start that can't be read sets no limit either. Once the viewing has begun the difference is
  // negative, so any limit above 0 is exceeded.
  return editTime > 0 && !!start && start.getTime() - now < editTime;
}
