import { isWechatInstalled, shareToSession, shareToTimeline } from '../../core/native/wechat';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { saveToAlbum } from '../../widgets/media/saveToAlbum';

type ShareTarget = { label: string; icon: IconName; color: string; send: (url: string) => Promise<void> };

/** Where a picture can go, by its address on the server. */
export const shareTargets: ShareTarget[] = [
  {
    label: '微信',
    icon: 'weixin',
    color: '#3DBD5D',
    send: (imageUrl) => overWechat(() => shareToSession({ imageUrl, scene: 0 })),
  },
  {
    label: '朋友圈',
    icon: 'pengyouquan',
    color: '#F6A23B',
    send: (imageUrl) => overWechat(() => shareToTimeline({ imageUrl, scene: 1 })),
  },
  {
    label: '保存相册',
    icon: 'baocunxiangce',
    color: colors.accent,
    send: (url) => saveToAlbum({ url, saved: '已保存到手机相册' }),
  },
];

async function overWechat(share: () => Promise<void>) {
  if (!(await isWechatInstalled())) return globalToast.show('没有安装微信软件，请您安装微信之后再试');
  // A broker who changes his mind in WeChat also comes back with a failure.
  await share().catch(() => {});
}
