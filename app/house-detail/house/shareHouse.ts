/*
 * Starts sharing or copying a house. Both ways describe the house through sharedOf, so they agree
 * on the page type.
 */
import { offerShare } from '../../business/sharing/offerShare';
import { openCopy } from '../../business/sharing/openCopy';
import { globalToast } from '../../core/toast';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { type Right, rights } from '../../domain/rights';
import type { Shared } from '../../domain/sharing';

/**
 * Without the right, the broker gets the text that rights holds for it and nothing is offered.
 */
export function shareHouse(house: RoomRecord, holds: (right: Right) => boolean) {
  const { roomId, roomNo, leaseTypeEnum } = house;
  if (!holds('KIV_ROOM_SHARE')) return globalToast.show(rights.KIV_ROOM_SHARE);
  offerShare(sharedOf(house), {
    房源ID: roomId,
    房源编号: roomNo,
    ...(leaseTypeEnum === 'RENT' && { 入口: '底部' }),
  });
}

/**
 * Checks no right itself, unlike shareHouse.
 */
export const copyHouse = (house: RoomRecord, pageType?: string) => void openCopy(sharedOf(house), pageType);

const sharedOf = (house: RoomRecord): Shared => ({
  sharePageType: house.leaseTypeEnum === 'SALE' ? 'SALEROOM' : 'ROOM',
  shareData: house,
});
