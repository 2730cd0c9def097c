import { openCopy } from '../../business/sharing/openCopy';
import { openShare } from '../../business/sharing/openShare';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { type Right, rights } from '../../domain/rights';
import type { Shared } from '../../domain/sharing';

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
  void openShare(sharedOf(house));
}

/** Offers a text about the house for the clipboard. */
export const copyHouse = (house: RoomRecord, pageType?: string) => void openCopy(sharedOf(house), pageType);

const sharedOf = (house: RoomRecord): Shared => ({
  sharePageType: house.leaseTypeEnum === 'SALE' ? 'SALEROOM' : 'ROOM',
  shareData: house,
});
