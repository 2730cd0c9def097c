import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Shared } from '../../domain/sharing';
import { profileOf } from '../shared-facts/profile';
import { openShare } from './openShare';

/**
 * The action of a detail's share button. Refuses what is no
 * longer on the public site, because customers couldn't open it.
 */
export function offerShare(shared: Shared, attributes: object = profileOf(shared).usage.attributes) {
  sendBuryingPointAndSave('MARKETING', profileOf(shared).usage.module, 'SHARE_PAGE', { ...attributes });
  const { extranetRoomStatus } = shared.shareData;
  if (extranetRoomStatus && extranetRoomStatus !== 'ENABLED') {
    return globalToast.show('该房源已在外网下架，暂不能分享');
  }
  void openShare(shared);
}
