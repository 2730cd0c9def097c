import { saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { shareToWechat } from '../wechat/shareToWechat';
import type { ShareTarget } from './ShareTargetRow';

/** Sends the picture with this address to WeChat, or saves it to the album. */
export const sendPicture = (target: ShareTarget, imageUrl: string) =>
  target === 'album'
    ? saveToAlbum({ url: imageUrl, saved: '已保存到手机相册' })
    : shareToWechat(target, { imageUrl });
