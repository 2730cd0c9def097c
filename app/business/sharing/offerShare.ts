import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Shared } from '../../domain/sharing';
import { profileOf } from '../shared-facts/profile';
import { openShare } from './openShare';

/** The share button of a detail. What was taken off the public site can't be opened by customers, and isn't shared. */
export function offerShare(shared: Shared, attributes: object = profileOf(shared).usage.attributes) {
  void sendBuryingPointAndSave('MARKETING', profileOf(shared).usage.module, 'SHARE_PAGE', { ...attributes });
  const { extranetRoomStatus } = shared.shareData;
  if (extranetRoomStatus && extranetRoomStatus !== 'ENABLED') {
    return globalToast.show('该房源已在外网下架，暂不能分享');
  }
  void openShare(shared);
}
