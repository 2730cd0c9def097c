import { openCopy, openShare } from '../../business/sharing/openShare';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { type Right, rights } from '../../domain/rights';
import type { RoomRecord } from '../../domain/roomRecord';

const itemOf = (house: RoomRecord) =>
  ({ type: house.leaseTypeEnum === 'RENT' ? 'ROOM' : 'SALEROOM', data: house }) as const;

/** Offers what is told about a house as a text for customers. */
export const copyHouse = (house: RoomRecord) => void openCopy(itemOf(house));

/** Offers the ways in which a house can be shown to customers. */
export function shareHouse(house: RoomRecord, holds: (right: Right) => boolean) {
  const { roomId, roomNo, extranetRoomStatus, leaseTypeEnum } = house;
  const isRent = leaseTypeEnum === 'RENT';
  if (!holds('KIV_ROOM_SHARE')) return globalToast.show(rights.KIV_ROOM_SHARE);
  void sendBuryingPointAndSave('MARKETING', 'ROOM_SHARE', 'SHARE_PAGE', {
    房源ID: roomId,
    房源编号: roomNo,
    ...(isRent && { 入口: '底部' }),
  });
  if (extranetRoomStatus && extranetRoomStatus !== 'ENABLED') {
    return globalToast.show('该房源已在外网下架，暂不能分享');
  }
  void openShare(itemOf(house));
}
