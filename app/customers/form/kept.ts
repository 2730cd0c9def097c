import type { CustomerForm } from './customerForm';
import type { CustomerFormParams } from './params';

/** Each customer, and each lead that is to become one, has a form of its own. */
export function recordOf(params: CustomerFormParams) {
  const { type = 'new' } = params;
  const of =
    ('orderId' in params && params.orderId) ||
    (params.type === 'dillAdd' && params.item.clueId) ||
    (params.type === 'dillAddClue' && params.item.id) ||
    (params.type === 'SHARE_CLUE' && params.shareClueId) ||
    (params.type === 'dillAddIm' && params.item.imUserId) ||
    (params.type === 'visitor' && params.orderData.visitorId) ||
    '';
  return `${type} ${of}`;
}

/** The record as it is now under what was entered then. A number that was found since stays. */
export function withTyped(start: CustomerForm, typed: Partial<CustomerForm>): CustomerForm {
  if (!typed.phones) return { ...start, ...typed };
  const kept = typed.phones.map(({ stored }) => stored);
  return {
    ...start,
    ...typed,
    phones: [...typed.phones, ...start.phones.filter(({ stored }) => stored && !kept.includes(stored))],
  };
}
