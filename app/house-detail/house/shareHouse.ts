import type { Right } from '../../domain/rights';
import type { RoomRecord } from '../../domain/roomRecord';
import { rights } from '../../domain/rights';
import { globalToast } from '../../core/toast';

/** Offers the ways in which a house can be shown to customers. */
export function shareHouse({ extranetRoomStatus }: RoomRecord, holds: (right: Right) => boolean) {
  if (!holds('KIV_ROOM_SHARE')) return globalToast.show(rights.KIV_ROOM_SHARE);
  if (extranetRoomStatus && extranetRoomStatus !== 'ENABLED') {
    return globalToast.show('该房源已在外网下架，暂不能分享');
  }
}
