import { loadCustomer } from '../../business/customers/loadCustomer';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { loadCustomerTypeRight } from '../../core/session/customerTypeRight';
import { loadPerson } from '../../core/session/person';
import { searchFor } from '../../domain/chats/chats';
import type { ChatContact, LeadForCustomer } from '../../domain/customers/customerSources';
import { isSamePhone } from '../../domain/persons/phoneNumbers';
import { type CustomerForm, emptyForm } from './customerForm';
import { lockedIn } from './locks';
import type { CustomerFormParams, Variant } from './params';
import { fromChat } from './sources/chat';
import { loadCity } from './sources/city';
import { fromLead, fromPoolLead, structureParams } from './sources/lead';
import { fromOrder } from './sources/order';
import { fromPlan, fromVisitor } from './sources/plan';

type Known = Partial<CustomerForm>;

/** Fails if the customer can't be loaded: an empty form could be saved over him. */
export async function loadCustomerForm(
  params: CustomerFormParams,
  signal: AbortSignal,
): Promise<CustomerForm> {
  if ('orderId' in params && params.orderId) return loadKnownCustomer(params, params.orderId, signal);
  const variant = params.type ?? 'new';
  const [source, mayChangeType] = await Promise.all([
    loadSource(params, signal),
    loadTypeRight(variant, signal),
  ]);
  const type = mayChangeType
    ? { customerTypeEnum: 'PLATFORM', customerTypeEnumDesc: '平台客' }
    : { customerTypeEnum: 'ONESELF', customerTypeEnumDesc: '自拓客' };
  const form = { ...emptyForm(variant), ...type, ...source, ...(await loadCity(source)), mayChangeType };
  return { ...form, locked: lockedIn(form) };
}

/** `before` is the customer as the form knows him so far. */
export async function loadKnownCustomer(
  params: CustomerFormParams,
  orderId: string,
  signal: AbortSignal,
  before?: CustomerForm,
): Promise<CustomerForm> {
  const [order, { id }, mayChangeCity, mayChangeType] = await Promise.all([
    loadCustomer({ orderId, edit: true }, signal),
    loadPerson(),
    get(APIS.canChangeCity, {}, signal).catch(() => true),
    loadTypeRight('edit', signal),
  ]);
  // The form of a new one has brought them along, and he may have removed some.
  const numbers = params.type === 'dillAddIm' && params.orderId ? params.item.callerNumber : [];
  const form = { ...emptyForm('edit'), ...fromOrder(order, id, numbers), mayChangeType };
  // What he has saved without a number of the chat stays without it.
  const phones = form.phones.filter(
    ({ stored, phone }) => stored || !before || before.phones.some((one) => isSamePhone(one.phone, phone)),
  );
  const isFromOffice = order.platformEnum === 'MGR_PC';
  const locked = [
    ...lockedIn(form),
    ...(/NEW_HOUSE$/.test(form.businessSegmentsEnum) ? ['businessSegmentsEnum'] : []),
    ...(isFromOffice ? ['requirement'] : []),
    ...(form.intentionCityId && (isFromOffice || mayChangeCity === false) ? ['intentionCityId'] : []),
  ];
  return { ...form, phones, locked, order };
}

async function loadSource(params: CustomerFormParams, signal: AbortSignal): Promise<Known> {
  switch (params.type) {
    case 'dillAdd':
      return { ...fromLead(params.item), ...(await loadDecoration(params.item, signal)) };
    case 'dillAddClue':
      return structureParams(params.item);
    case 'SHARE_CLUE': {
      const lead = await get(APIS.initOrderInfoByShareClueId, { id: params.shareClueId }, signal);
      return lead ? fromPoolLead(lead) : {};
    }
    case 'dillAddIm':
      return fromChat(params.item, await loadRoom(params.item, signal));
    case 'visitor':
      return fromVisitor(params.orderData);
    case 'plan':
      return fromPlan(params.planDetail);
    default:
      return {};
  }
}

/** Leads have only the id of the decoration; the form shows its name. */
async function loadDecoration({ decoration }: LeadForCustomer, signal: AbortSignal): Promise<Known> {
  if (!decoration) return {};
  const all = await get(APIS.queryRoomDecorationEnum, {}, signal).catch(() => null);
  return { roomDecorationEnumDesc: all?.find(({ id }) => id === decoration)?.name ?? '' };
}

/** The house only prefills the form, so the form opens without it if it can't be loaded. */
async function loadRoom(
  { roomId, gardenLeaseTypeEnum = 'RENT' }: Pick<ChatContact, 'roomId' | 'gardenLeaseTypeEnum'>,
  signal: AbortSignal,
) {
  if (!roomId) return undefined;
  const wanted = { roomIds: [roomId], ...searchFor(gardenLeaseTypeEnum) };
  const answer = await get(APIS.getRoomDetailByRoomId, wanted, signal).catch(() => null);
  return answer?.[0];
}

/**
 * Whether the customer's type can be changed: always for leads and chats, which come from the platform, and
 * never for visitors, who are the broker's own. Otherwise the broker needs the right.
 */
async function loadTypeRight(variant: Variant, signal: AbortSignal) {
  if (['dillAdd', 'dillAddClue', 'SHARE_CLUE', 'dillAddIm'].includes(variant)) return true;
  if (variant === 'visitor') return false;
  return loadCustomerTypeRight(signal);
}
