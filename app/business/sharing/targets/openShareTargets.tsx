import { isIOS } from '../../../core/native/platform';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { Sharing } from '../../../domain/sharing';
import { saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { profileOf } from '../../shared-facts/profile';
import { countShare } from '../countShare';
import { shareToWechat, type WechatPayloads } from '../wechat/shareToWechat';
import { openTargetSheet } from './openTargetSheet';
import { platforms, type ShareTarget } from './ShareTargetRow';

type Offer = WechatPayloads & {
  sharing: Sharing;
  /** The way of sharing, for the statistics. */
  way: '微信分享' | '海报分享' | '拼图分享';
  /** The name of the chosen poster design, for the statistics. */
  posterName?: string;
  /** The address of a picture that can also be saved to the album. */
  picture?: string;
};

/** Lets the broker choose where to send something. Returns true if it was sent and he is done. */
export async function openShareTargets(offer: Offer) {
  let done = Promise.resolve(false);
  await openTargetSheet({
    title: '请选择分享平台',
    names: { friend: '发送好友', moments: '分享朋友圈', ...(offer.picture && { album: '保存相册' }) },
    cancelText: '取消分享',
    isFirm: isIOS,
    async send(target) {
      const outcome = send(offer, target);
      done = outcome.then((became) => became === 'sent');
      // Without WeChat he can still choose the album.
      return (await outcome) !== 'noWechat';
    },
  });
  return done;
}

async function send({ sharing, way, posterName, picture, ...payloads }: Offer, target: ShareTarget) {
  const { module, attributes } = profileOf(sharing).usage;
  sendBuryingPointAndSave('MARKETING', module, 'CONFIRM_SHARE', {
    ...attributes,
    展示方式: way,
    分享平台: platforms[target],
    ...(posterName && { 海报名: posterName }),
  });
  if (target === 'album') {
    const isSaved = await saveToAlbum({ url: picture!, saved: '已保存到手机相册' });
    // On an iPhone he stays with the picture after saving, so that he can also share it.
    return isSaved && !isIOS ? 'sent' : 'saved';
  }
  return shareToWechat(target, payloads[target], () => countShare(sharing));
}
