import type { IntoLineType } from '../../app/domain/customers/customers.ts';
import { type Ask, Refusal } from '../answers.ts';
import { packageLeadWith } from './packages.ts';
import { poolLeadWith } from './poolAnswers.ts';
import { visitorWith } from './visitors/books.ts';

type Asking = Pick<Ask, 'office' | 'person' | 'body'>;

/** The broker's own lead */
export function ownLeadWith({ office, person }: Pick<Ask, 'office' | 'person'>, id: unknown) {
  const lead = office.leads.own.find(({ clueId, ownerId }) => clueId === String(id) && ownerId === person.id);
  if (!lead) throw new Refusal('E0001', '该线索已处理，请勿重复提交');
  return lead;
}

/** What brought the customer in, and what becomes of the lead once he is one. */
type Source = { intoLineTypeEnum: IntoLineType | null; settle: (orderId: string) => void };

const booths = {
  EXTENSION_BOOTH: 'EXTENSION_ROOM',
  PAY_BOOTH: 'PAY_BOOTH',
  ROLE_AND_PAY_BOOTH: 'PAY_BOOTH',
} as const;

/** Whoever is to become a customer, as the request names him. Nobody becomes one twice. */
export function sourceOf(ask: Asking): Source {
  const { leads } = ask.office;
  const { clueId, shareClueId, clueManagementId, visitorId } = ask.body;
  if (clueId) {
    const lead = ownLeadWith(ask, clueId);
    return {
      intoLineTypeEnum: lead.boothTypeEnum && booths[lead.boothTypeEnum],
      settle() {
        leads.own = leads.own.filter((each) => each !== lead);
      },
    };
  }
  if (shareClueId) {
    if (!ask.person.currentAuthMap.includes('KIV_SHARE_CLUE_TRANSFER'))
      throw new Refusal('E0007', '权限不足');
    const lead = poolLeadWith(ask.office, shareClueId);
    return {
      intoLineTypeEnum: null,
      settle() {
        leads.pool = leads.pool.filter((each) => each !== lead);
      },
    };
  }
  if (clueManagementId) {
    const lead = packageLeadWith(ask, clueManagementId);
    if (lead.orderId) throw new Refusal('E0001', '该线索已转私，请勿重复提交');
    return {
      intoLineTypeEnum: 'CUSTOMER_BAG',
      settle: (orderId) => Object.assign(lead, { orderId, tag: 'TRANSFER_PRIVATE' }),
    };
  }
  if (visitorId) {
    const visitor = visitorWith(ask, visitorId);
    if (visitor.orderId) throw new Refusal('E0001', '该访客已关联过订单');
    return {
      intoLineTypeEnum: null,
      settle(orderId) {
        visitor.orderId = orderId;
      },
    };
  }
  return { intoLineTypeEnum: null, settle: () => {} };
}
