/*
 * Pairs the request paths for a broker's card and for ready-made WeChat moments material with the
 * fields they send and the replies they get. These are types only, so nothing here checks at run
 * time what the server answers.
 */
import type { AssistantPosterRecord, AssistantQuotationRecord } from '../../moments.ts';
import type { PageResult } from '../../pages.ts';
import type { CardTexts, WechatCardRecord } from '../../persons/wechatCard.ts';
import type { Takes } from '../Takes.ts';

type MomentsType = { id: string; name: string };
/** Without it, all types. */
type OfType = { momentsTypeEnum?: string };

/**
 * Callers must handle null where a reply allows it. The paged requests promise a page, but its
 * rows may lack any field except `id`.
 */
export type CardReplies = {
  /** `id` is the broker's short id. */
  '/security/personal/selectWechatCard': Takes<{ id?: string }, WechatCardRecord | null>;
  '/security/personal/editWechatCard': Takes<CardTexts & { personId?: string | null }, boolean | null>;
  '/security/personal/updatePersonWechatShareAmount': Takes<{ id?: string }, null>;

  '/openapi/combo/enums/queryPosterTypeEnum': Takes<object, MomentsType[] | null>;
  '/openapi/combo/enums/queryQuotationTypeEnum': Takes<object, MomentsType[] | null>;
  '/security/moments/pagePoster': Takes<OfType, PageResult<AssistantPosterRecord>>;
  '/security/moments/pageQuotation': Takes<OfType, PageResult<AssistantQuotationRecord>>;
};
