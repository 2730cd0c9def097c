import { cardHead } from '../../business/sharing/wechat/shareParams';
import type { WechatCard } from '../../core/native/other-apps/wechat';
import type { PersonRecord } from '../../domain/persons/persons';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';

/** A card that opens the broker's shop, or the first page if he has none. */
export const friendCard = (
  { personAlias, personName, bindingNumber }: WechatCardRecord,
  { shortId = '' }: Partial<PersonRecord>,
  thumbImageUrl: string,
): WechatCard => ({
  ...cardHead(),
  title: `专业顾问${personAlias || personName || ''}的名片，请惠存`,
  thumbImageUrl,
  path: bindingNumber ? `/pages/broker/broker?id=${encodeURIComponent(shortId)}` : '/pages/index/index',
});
