import { isPractice } from './isPractice';
import { tellPractice } from './tellPractice';

type Shared = { title?: string; path?: string; imageUrl?: string };

const kindOf = ({ path, imageUrl }: Shared) => (imageUrl ? '图片' : path ? '小程序卡片' : '网页链接');

const share = (target: string) => (shared: Shared) =>
  tellPractice('手机会打开微信，' + target, [kindOf(shared), shared.title].filter(Boolean).join('：'));

/** Shows what would be shared. Release builds for phones need the company's own module for WeChat. */
export const wechatOperations = {
  isWechatInstalled: () => isPractice,
  openWechat: () => tellPractice('手机会打开微信'),
  shareToSession: share('发送给朋友'),
  shareToTimeline: share('分享到朋友圈'),
};
