import {
  isWechatInstalled,
  shareToSession,
  shareToTimeline,
  type WechatCard,
  type WechatPage,
  type WechatPicture,
} from '../../../core/native/other-apps/wechat';
import { globalToast } from '../../../core/toast';

/** What a friend gets in a chat, and what stands among the broker's moments. */
export type WechatPayloads = { friend: WechatCard | WechatPicture; moments: WechatPage | WechatPicture };

const ways = {
  friend: (payload: object) => shareToSession({ ...payload, scene: 0 } as WechatCard),
  moments: (payload: object) => shareToTimeline({ ...payload, scene: 1 } as WechatPage),
};

/** Whether the phone has WeChat. The broker is told if not. */
export async function hasWechat() {
  const isThere = await isWechatInstalled();
  if (!isThere) globalToast.show('没有安装微信软件，请您安装微信之后再试');
  return isThere;
}

/**
 * Hands something to WeChat and answers what became of it. The broker has been told if it went nowhere. What takes time
 * to make is made once WeChat is known to be there; whoever fails to make it says so himself. `onHandOver` runs as it goes
 * out: WeChat doesn't always tell whether it has arrived.
 */
export async function shareToWechat<Kind extends keyof WechatPayloads>(
  kind: Kind,
  payload: WechatPayloads[Kind] | (() => Promise<WechatPayloads[Kind] | undefined>),
  onHandOver = () => {},
): Promise<'sent' | 'failed' | 'noWechat'> {
  try {
    if (!(await hasWechat())) return 'noWechat';
    const made = typeof payload === 'function' ? await payload() : payload;
    if (!made) return 'failed';
    onHandOver();
    await ways[kind](made);
    return 'sent';
  } catch {
    globalToast.show('分享失败');
    return 'failed';
  }
}
