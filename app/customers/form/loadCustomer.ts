import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { loadPerson } from '../../core/session/person';
import { settings } from '../../core/settings';
import { loadOr } from '../../core/storage/storage';
import { searchFor } from '../../domain/chats/chats';
import type { ChatContact, LeadForCustomer } from '../../domain/customers/customerSources';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { AreaRequests } from '../../widgets/filters/places/AreaRequests';
import { unlimited } from '../../widgets/pickers/choice';
import { type CustomerForm, emptyForm } from './customerForm';
import { noRegions } from './followCustomer';
import { lockedIn } from './locks';
import type { CustomerFormParams, Variant } from './params';
import { fromChat } from './sources/chat';
import { fromLead, fromPoolLead, structureParams } from './sources/lead';
import { fromOrder } from './sources/order';
import { fromPlan, fromVisitor } from './sources/plan';

type Known = Partial<CustomerForm>;

/**
 * What the form begins with. It fails if the customer himself can't be loaded: an empty form could be saved over him.
 */
export async function loadCustomer(params: CustomerFormParams, signal: AbortSignal): Promise<CustomerForm> {
  if ('orderId' in params && params.orderId) return loadKnownCustomer(params, params.orderId, signal);
  const variant = params.type ?? 'new';
  const [source, mayChangeType] = await Promise.all([
    loadSource(params, signal),
    loadTypeRight(variant, signal),
  ]);
  const type = mayChangeType
    ? { customerTypeEnum: 'PLATFORM', customerTypeEnumDesc: '平台客' }
    : { customerTypeEnum: 'ONESELF', customerTypeEnumDesc: '自拓客' };
  const found = { ...emptyForm(variant), ...type, ...source, ...(await loadCity(source)), mayChangeType };
  const form = { ...found, ...(await withoutForeignRegions(found, signal)) };
  return { ...form, locked: lockedIn(form) };
}

async function loadKnownCustomer(
  params: CustomerFormParams,
  orderId: string,
  signal: AbortSignal,
): Promise<CustomerForm> {
  const [order, { id }, mayChangeCity, mayChangeType] = await Promise.all([
    get(APIS.getOrderDetail, { orderId, edit: true }, signal),
    loadPerson(),
    get(APIS.canChangeCity, {}, signal).catch(() => true),
    loadTypeRight('edit', signal),
  ]);
  const numbers = params.type === 'dillAddIm' ? params.item.callerNumber : [];
  const form = { ...emptyForm('edit'), ...fromOrder(order, id, numbers), mayChangeType };
  const isFromOffice = order.platformEnum === 'MGR_PC';
  const locked = [
    ...lockedIn(form),
    ...(/NEW_HOUSE$/.test(form.businessSegmentsEnum) ? ['businessSegmentsEnum'] : []),
    ...(isFromOffice ? ['requirement'] : []),
    ...(isFromOffice || mayChangeCity === false ? ['intentionCityId'] : []),
  ];
  return { ...form, locked, order };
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

/** Leads tell only the id. */
async function loadDecoration({ decoration }: LeadForCustomer, signal: AbortSignal): Promise<Known> {
  if (!decoration) return {};
  const all = await get(APIS.queryRoomDecorationEnum, {}, signal).catch(() => null);
  return { roomDecorationEnumDesc: all?.find(({ id }) => id === decoration)?.name ?? '' };
}

/** The house is a help, nothing more: without it the broker fills in the rest himself. */
async function loadRoom(
  { roomId, gardenLeaseTypeEnum = 'RENT' }: Pick<ChatContact, 'roomId' | 'gardenLeaseTypeEnum'>,
  signal: AbortSignal,
) {
  if (!roomId) return undefined;
  const wanted = { roomIds: [roomId], ...searchFor(gardenLeaseTypeEnum) };
  const answer = await get(APIS.getRoomDetailByRoomId, wanted, signal).catch(() => null);
  return answer?.[0];
}

/** Leads and chats come from the platform; a visitor is the broker's own. */
async function loadTypeRight(variant: Variant, signal: AbortSignal) {
  if (['dillAdd', 'dillAddClue', 'SHARE_CLUE', 'dillAddIm'].includes(variant)) return true;
  if (variant === 'visitor') return false;
  // Another position has other rights, so that what was answered at the sign-in may be out of date. It is better than
  // nothing: a wrong type stays with the customer for good.
  return get('/security/order/order/canChangeCustomerType', {}, signal).catch(() =>
    loadOr('isCanChangeCustomerType', true),
  );
}

/** A chat or a plan may be about houses of another city, whose regions this one doesn't have. */
async function withoutForeignRegions(
  { intentionCityId: parentId, intentionRegionIds }: CustomerForm,
  signal: AbortSignal,
): Promise<Known> {
  if (!intentionRegionIds) return {};
  const regions = await get('/openapi/combo/area/queryRegions', { parentId }, signal).catch(() => null);
  const isHere = (region: string) => !regions || [unlimited, ...regions].some(({ id }) => id === region);
  return intentionRegionIds.split(',').every(isHere) ? {} : noRegions;
}

/** The city of the source, of which the id or the name alone may be known; else the usual one. */
async function loadCity({
  intentionCityId: id,
  intentionCityCode,
  intentionCityName,
}: Known): Promise<Known> {
  const load = (request: ReturnType<typeof AreaRequests.getCityData>) =>
    queryClient.ensureQueryData(request).catch(() => []);
  const wanted = id || intentionCityCode || intentionCityName || settings.homeCity.code;
  const isWanted = ({ value, code, label }: FilterOption) => [value, code, label].includes(wanted);
  const own = await load(AreaRequests.getCityCompanyData());
  const city =
    own.find(isWanted) ??
    // Leads also come from where the broker's company doesn't work.
    (await load(AreaRequests.getCityData())).find(isWanted) ??
    // Elsewhere the regions of the source would be wrong.
    (id ? undefined : own[0]);
  if (city)
    return { intentionCityId: city.value, intentionCityCode: city.code, intentionCityName: city.label };
  return id ? { intentionCityCode: intentionCityCode ?? '', intentionCityName: intentionCityName ?? '' } : {};
}
