import { practicePhone } from '../../../../phone/practicePhone';
import { callsTo } from '../calls';

/** A card that opens a page of the mini-program. */
export type WechatCard = {
  userName: string;
  miniprogramType: number;
  miniProgramType: number;
  path: string;
  title: string;
  webpageUrl: string;
  thumbImageUrl: string;
  scene?: number;
};
export type WechatPage = { title: string; webpageUrl: string; thumbImageUrl: string; scene?: number };
export type WechatPicture = { imageUrl: string; scene?: number };
type SharePayload = WechatCard | WechatPage | WechatPicture;

// No build brings WeChat's kit, so the phone folder plays it.
const { ask, fire } = callsTo(practicePhone);

export const registerApp = (appId: string, universalLink: string) =>
  fire('registerApp', { appId, universalLink });
export const isWechatInstalled = () => ask<boolean>('isWechatInstalled');
export const openWechat = () => fire('openWechat');

/** Shares with a friend. Settles when the broker is back in the app; fails if he sent nothing. */
export const shareToSession = (payload: SharePayload) => ask<void>('shareToSession', payload);
/** To the broker's moments. */
export const shareToTimeline = (payload: SharePayload) => ask<void>('shareToTimeline', payload);
