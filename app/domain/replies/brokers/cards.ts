import type { AssistantPosterRecord, AssistantQuotationRecord } from '../../moments.ts';
import type { PageResult } from '../../pages.ts';
import type { CardTexts, WechatCardRecord } from '../../persons/wechatCard.ts';
import type { Takes } from '../Takes.ts';

type MomentsType = { id: string; name: string };
/** Nothing chosen means all. */
type OfType = { momentsTypeEnum?: string };

export type CardReplies = {
  /** By the short id of its broker */
  '/security/personal/selectWechatCard': Takes<{ id?: string }, WechatCardRecord | null>;
  '/security/personal/editWechatCard': Takes<CardTexts & { personId?: string | null }, boolean | null>;
  '/security/personal/updatePersonWechatShareAmount': Takes<{ id?: string }, null>;

  '/openapi/combo/enums/queryPosterTypeEnum': Takes<object, MomentsType[] | null>;
  '/openapi/combo/enums/queryQuotationTypeEnum': Takes<object, MomentsType[] | null>;
  '/security/moments/pagePoster': Takes<OfType, PageResult<AssistantPosterRecord>>;
  '/security/moments/pageQuotation': Takes<OfType, PageResult<AssistantQuotationRecord>>;
};
