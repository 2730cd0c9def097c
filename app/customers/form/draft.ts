import type { DraftKey } from '../../core/storage/storageKeys';
import type { CustomerForm } from './customerForm';
import type { CustomerFormParams } from './params';

/** Each customer, and each lead that is to become one, has a draft of its own. */
export function draftOf(params: CustomerFormParams): DraftKey {
  const { type = 'new' } = params;
  const of =
    ('orderId' in params && params.orderId) ||
    (params.type === 'dillAdd' && params.item.clueId) ||
    (params.type === 'dillAddClue' && params.item.id) ||
    (params.type === 'SHARE_CLUE' && params.shareClueId) ||
    (params.type === 'dillAddIm' && params.item.imUserId) ||
    (params.type === 'visitor' && params.orderData.visitorId) ||
    '';
  return `customerForm ${type} ${of} `;
}

/** What the broker himself has entered. Laid over the record as it is then, it brings nothing old back. */
export const typedIn = (form: CustomerForm, start: CustomerForm): Partial<CustomerForm> =>
  Object.fromEntries(
    Object.entries(form).filter(([field, value]) => value !== start[field as keyof CustomerForm]),
  );

/** The record as it is now under what was entered then. A number that was found since stays. */
export function withTyped(start: CustomerForm, typed: Partial<CustomerForm> | null): CustomerForm {
  if (!typed?.phones) return { ...start, ...typed };
  const kept = typed.phones.map(({ stored }) => stored);
  return {
    ...start,
    ...typed,
    phones: [...typed.phones, ...start.phones.filter(({ stored }) => stored && !kept.includes(stored))],
  };
}
