import type { useDrawnPicture } from '../business/sharing/capture/useDrawnPicture';
import { countShare } from '../business/sharing/countShare';
import { openTargetSheet } from '../business/sharing/targets/openTargetSheet';
import { platforms, type ShareTarget } from '../business/sharing/targets/ShareTargetRow';
import { shareToWechat } from '../business/sharing/wechat/shareToWechat';
import type { WechatCard } from '../core/native/other-apps/wechat';
import type { Sharing } from '../domain/sharing';

type Options = Pick<ReturnType<typeof useDrawnPicture>, 'upload' | 'save'> & {
  broker: Pick<Sharing, 'wechatCard' | 'personInfo'>;
  /** What a friend gets instead of the picture. */
  cardWith?: (picture: string) => WechatCard;
  /** Runs before something is sent, with the name of the way for the usage points. */
  onSend: (platform: string) => void;
};

/** Sends the drawn picture to a friend or to the broker's moments, or saves it to the album. */
export const openShareActionBar = ({ upload, save, broker, cardWith, onSend }: Options) =>
  openTargetSheet({
    names: { friend: '微信好友', moments: '分享朋友圈', album: '保存相册' },
    cancelText: '取消',
    isFirm: true,
    async send(target: ShareTarget) {
      if (target === 'album') return save(() => onSend(platforms.album));
      const make = async () => {
        const imageUrl = await upload();
        if (!imageUrl) return undefined;
        onSend(platforms[target]);
        return target === 'friend' && cardWith ? (cardWith(imageUrl) as never) : { imageUrl };
      };
      const outcome = await shareToWechat(target, make, () => countShare(broker));
      return outcome !== 'noWechat';
    },
  });
