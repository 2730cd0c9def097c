import { saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { shareToWechat } from '../wechat/shareToWechat';
import type { ShareTarget } from './ShareTargetRow';

/** Brings a picture to where the broker wants it, by its address on the server. */
export const sendPicture = (target: ShareTarget, imageUrl: string) =>
  target === 'album'
    ? saveToAlbum({ url: imageUrl, saved: '已保存到手机相册' })
    : shareToWechat(target, { imageUrl });
