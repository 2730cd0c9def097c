import type { IconName } from '../../../core/theme/iconGlyphs';

/** The ways to share something. Those without a `screen` send it to WeChat at once. */
export const shareModes = [
  { name: '微信分享', icon: 'weixin', color: '#3DBD5D' },
  { name: '海报分享', icon: 'haibao', color: '#376DEA', screen: 'PosterList' },
  { name: '拼图分享', icon: 'pintu', color: '#F6A23B', screen: 'PuzzleList' },
  { name: '多图分享', icon: 'duotu', color: '#FB6041', screen: 'MultiList' },
] as const satisfies { name: string; icon: IconName; color: string; screen?: string }[];

export type ShareMode = (typeof shareModes)[number];
