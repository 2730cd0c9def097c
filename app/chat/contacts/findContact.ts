import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import type { ChatContactRecord } from '../../domain/chats/contacts';
import type { ChatContact } from '../../domain/customers/customerSources';
import { contactFacts } from './contactFacts';

/** How the chat began. The customer form also opens without it. */
export const loadBeginning = (imUserId: string | undefined, imAgentId: string | undefined) =>
  get(APIS.getOldMsgRecord, { imUserId, imAgentId }).catch(() => null);

/** Opens the customer form for a contact. With an `orderId` he is already a customer. */
export const openCustomerForm = (item: object, orderId: string | undefined) =>
  push('AddAndModifyCustomer', {
    type: 'dillAddIm',
    item: item as ChatContact,
    orderId,
    from: '线索列表',
  });

/** Loads where a contact comes from, and returns a function that opens the customer form. */
export async function findContact(contact: ChatContactRecord, imAgentId: string) {
  const { imUserId, orderId } = contact;
  if (orderId) return () => openCustomerForm(contact, orderId);
  const links = await get(APIS.getImByAgentAndUserIds, { ids: [imUserId] });
  const old = await loadBeginning(imUserId, imAgentId);
  return () => openCustomerForm({ ...contact, ...contactFacts(links?.[0], old) }, undefined);
}
