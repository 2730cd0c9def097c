import { AppState, NativeModules } from 'react-native';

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

// A build may bring WeChat's kit in a native module. docs/release.md lists what that is asked for. Without it the phone
// folder plays WeChat.
const { ask, fire } = callsTo(NativeModules.WechatHelper ?? practicePhone);

export const registerApp = (appId: string, universalLink: string) =>
  fire('registerApp', { appId, universalLink });
export const isWechatInstalled = () => ask('isWechatInstalled');
export const openWechat = () => fire('openWechat');

/** Shares with a friend. Settles when the broker is back in the app; fails if WeChat says that he sent nothing. */
export const shareToSession = (payload: SharePayload) => share('shareToSession', payload);
/** To the broker's moments. */
export const shareToTimeline = (payload: SharePayload) => share('shareToTimeline', payload);

/** WeChat reports nothing if the broker stays there after sending, and comes back by himself. */
const share = (method: 'shareToSession' | 'shareToTimeline', payload: SharePayload) =>
  Promise.race([
    ask(method, payload).then(() => 'sent' as const),
    comingBack().then(() => 'unreported' as const),
  ]);

/** In ms. A report may arrive just after the broker. */
const LATE_REPORT = 1000;

const comingBack = () =>
  new Promise<void>((done) => {
    let isAway = false;
    const moving = AppState.addEventListener('change', (state) => {
      isAway ||= state === 'background';
      if (!isAway || state !== 'active') return;
      moving.remove();
      setTimeout(done, LATE_REPORT);
    });
  });
