/*
 * Finds the lead or visitor behind a new customer and returns its line type with a `settle`
 * callback. Lookups and refusals happen at once, but the books change only when `settle` runs, so
 * a customer who can't be saved leaves the lead as it was. If several ids are sent, the first one
 * tested wins and the others are ignored.
 */
import type { IntoLineType } from '../../app/domain/customers/customers.ts';
import type { CustomerOrigin } from '../../app/domain/customers/sentCustomer.ts';
import { type Asker, Refusal } from '../answers.ts';
import { boughtLead, ownLead, ownVisitor, poolLeadToTake } from './whose.ts';

type Asking = Asker & { body: CustomerOrigin };

/** `settle` marks the lead as done once the customer is saved. */
type Source = { intoLineTypeEnum: IntoLineType | null; settle: (orderId: string) => void };

const booths = {
  EXTENSION_BOOTH: 'EXTENSION_ROOM',
  PAY_BOOTH: 'PAY_BOOTH',
  ROLE_AND_PAY_BOOTH: 'PAY_BOOTH',
} as const;

/**
 * The lead or visitor from whom the new customer comes, if the request names one. Refuses those who have
 * become a customer before.
 */
export function sourceOf(ask: Asking): Source {
  const { leads } = ask.office;
  const { clueId, shareClueId, clueManagementId, visitorId } = ask.body;
  if (clueId) {
    const lead = ownLead(ask, clueId);
    return {
      intoLineTypeEnum: lead.boothTypeEnum && booths[lead.boothTypeEnum],
      settle(orderId) {
        // Builds a new array, so an array read from `leads.own` earlier still holds the lead.
        leads.own = leads.own.filter((each) => each !== lead);
        leads.done.push({ ...lead, orderId });
      },
    };
  }
  if (shareClueId) {
    const lead = poolLeadToTake(ask, shareClueId);
    return {
      intoLineTypeEnum: null,
      settle() {
        leads.pool = leads.pool.filter((each) => each !== lead);
        leads.taken.push(lead);
      },
    };
  }
  if (clueManagementId) {
    const lead = boughtLead(ask, clueManagementId);
    // A bought lead stays in its package after the conversion, so its `orderId` is what stops a
    // second one.
    if (lead.orderId) throw new Refusal('E0001', '该线索已转私，请勿重复提交');
    return {
      intoLineTypeEnum: 'CUSTOMER_BAG',
      settle: (orderId) => Object.assign(lead, { orderId, tag: 'TRANSFER_PRIVATE' }),
    };
  }
  if (visitorId) {
    const visitor = ownVisitor(ask, visitorId);
    if (visitor.orderId) throw new Refusal('E0001', '该访客已关联过订单');
    return {
      intoLineTypeEnum: null,
      settle(orderId) {
        visitor.orderId = orderId;
      },
    };
  }
  // A customer without a source gets a `settle` that does nothing, so the caller needn't check.
  return { intoLineTypeEnum: null, settle: () => {} };
}
