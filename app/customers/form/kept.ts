import type { CustomerForm, Phone } from './customerForm';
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
    (params.type === 'plan' && params.roomIds?.toSorted().join()) ||
    '';
  return `${type} ${of}`;
}

/**
 * The record as it is now under what was entered then. A number that was found since stays, and one that was deleted, by
 * the broker or by others, doesn't come back.
 */
export function withTyped(
  start: CustomerForm,
  typed: Partial<CustomerForm>,
  { phones: before = [] }: Partial<CustomerForm>,
): CustomerForm {
  if (!typed.phones) return { ...start, ...typed };
  const isIn = (phones: Phone[], { stored }: Phone) => phones.some((phone) => phone.stored === stored);
  const left = typed.phones.filter((phone) => !phone.stored || isIn(start.phones, phone));
  const found = start.phones.filter((phone) => phone.stored && !isIn(before, phone));
  return { ...start, ...typed, phones: [...left, ...found] };
}
