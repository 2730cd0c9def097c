import type { WechatCard } from '../../core/native/other-apps/wechat';
import { backAt, frontScreen } from '../../core/navigation/frontScreen';
import { businessCard } from '../../core/session/businessCard';
import { settings } from '../../core/settings';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import type { BusinessLeaseType } from '../../domain/viewings/viewingPlans';
import { cardHead } from '../sharing/wechat/shareParams';
import { shareToWechat } from '../sharing/wechat/shareToWechat';

const picture = settings.environments.production.webHost + '/mobile/davur/webView/planShare.png';

/** The WeChat card for the customer. It opens his plan in the mini-program. */
const planCard = (planId: string, broker: WechatCardRecord, planType?: BusinessLeaseType): WechatCard => ({
  ...cardHead(),
  title: `专业顾问${broker.personAlias || broker.personName || ''}为您匹配的专属看房方案`,
  thumbImageUrl: picture,
  path: `pages/plan/plan?planId=${encodeURIComponent(planId)}${planType ? `&planType=${planType}` : ''}`,
});

/** Sends a saved plan by WeChat, and returns whether that worked. */
export async function sharePlan(planId: string, planType?: BusinessLeaseType) {
  sendBuryingPointAndSave('客户管理', '看房方案', '发给客户', { 方案id: planId });
  const screen = frontScreen();
  const broker = await businessCard();
  // The card may take a while, and WeChat must not open over something else.
  await backAt(screen);
  return shareToWechat('friend', planCard(planId, broker, planType));
}
