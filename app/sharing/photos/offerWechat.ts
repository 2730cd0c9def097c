/*
 * Finishes the saving of several pictures: it reports the result, asks whether to go to WeChat,
 * and after a yes sends the usage, counts the share and opens the app. Declining is left to the
 * caller's `onDecline`.
 */
import { profileOf } from '../../business/shared-facts/profile';
import { countShare } from '../../business/sharing/countShare';
import { hasWechat } from '../../business/sharing/wechat/shareToWechat';
import { openWechat } from '../../core/native/other-apps/wechat';
import { unlessFull } from '../../core/native/unlessFull';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Sharing } from '../../domain/sharing';
import { confirm } from '../../widgets/dialogs/confirm';
import { SAVE_FAILED } from '../../widgets/media/saveToAlbum';

/** Says how many pictures were saved, and opens WeChat, where the broker sends them. */
export async function offerWechat(
  sharing: Sharing,
  saved: number,
  failed: number,
  onDecline: () => void,
): Promise<void> {
  // With nothing saved there is nothing to send. `onDecline` isn't called either, so the screen
  // stays open and the choice can be saved again.
  if (!saved) return globalToast.show(unlessFull(SAVE_FAILED, 'photo'));
  const lost = failed ? `${saved}张图片已保存到手机相册，${failed}张保存失败` : '图片已保存到手机相册';
  const isWanted = await confirm({
    content: lost + '，您可以到微信选择图片分享给好友或朋友圈',
    okText: '立即分享',
    cancelText: '暂不分享',
  });
  if (!isWanted) return onDecline();

  const { module, attributes } = usageOf(sharing);
  sendBuryingPointAndSave('MARKETING', module, 'CONFIRM_SHARE', { ...attributes, 展示方式: '多图分享' });
  // Without WeChat the same question returns, until the broker declines or WeChat is found. The
  // share is counted after this check, so these rounds don't count.
  if (!(await hasWechat())) return offerWechat(sharing, saved, failed, onDecline);
  countShare(sharing);
  openWechat();
}

/** For products of shared offices this usage point takes other attributes than those in `profileOf`. */
function usageOf(sharing: Sharing) {
  // The module stays the same for all kinds; only the attributes differ. The test of
  // `sharePageType` also tells TypeScript that `shareData` is a product.
  const { module, attributes } = profileOf(sharing).usage;
  if (sharing.sharePageType !== 'SHAREROOM') return { module, attributes };
  const { shareRoomId, productNo } = sharing.shareData;
  return { module, attributes: { 房源ID: shareRoomId, 产品编号: productNo } };
}
