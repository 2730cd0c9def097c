import { Cancelled } from '../../../core/http/failures';
import {
  isWechatInstalled,
  shareToSession,
  shareToTimeline,
  type WechatCard,
  type WechatPage,
  type WechatPicture,
} from '../../../core/native/other-apps/wechat';
import { untilInFront } from '../../../core/time/untilInFront';
import { globalToast } from '../../../core/toast';

/** What can be sent to a friend, and what can be posted to the broker's moments. */
export type WechatPayloads = { friend: WechatCard | WechatPicture; moments: WechatPage | WechatPicture };

const ways = {
  friend: (payload: object) => shareToSession({ ...payload, scene: 0 } as WechatCard),
  moments: (payload: object) => shareToTimeline({ ...payload, scene: 1 } as WechatPage),
};

/** Whether the phone has WeChat. If not, the broker gets a message. */
export async function hasWechat() {
  const isThere = await isWechatInstalled();
  if (!isThere) globalToast.show('没有安装微信软件，请您安装微信之后再试');
  return isThere;
}

/**
 * Sends something to WeChat. If it fails, the broker gets a message. `payload` can be a function that
 * makes the content; it runs only if there is WeChat, and reports its own failures. `onHandOver` is
 * called when the content is sent, because WeChat doesn't always tell whether it has arrived.
 */
export async function shareToWechat<Kind extends keyof WechatPayloads>(
  kind: Kind,
  payload: WechatPayloads[Kind] | (() => Promise<WechatPayloads[Kind] | undefined>),
  onHandOver = () => {},
): Promise<'sent' | 'unreported' | 'failed' | 'noWechat'> {
  try {
    if (!(await hasWechat())) return 'noWechat';
    const made = typeof payload === 'function' ? await payload() : payload;
    if (!made) return 'failed';
    // Androids open no other app from the background.
    await untilInFront();
    onHandOver();
    return await ways[kind](made);
  } catch (error) {
    if (!(error instanceof Cancelled)) globalToast.show('分享失败');
    return 'failed';
  }
}
