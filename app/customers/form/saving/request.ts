import type { OrderContact } from '../../../domain/customers/customerOrder';
import type { CustomerOrigin, SentCustomer } from '../../../domain/customers/sentCustomer';
import type { SearchChoice } from '../../../widgets/pickers/search/searchTypes';
import { callerOf, type CustomerForm, isMain } from '../customerForm';
import type { CustomerFormParams } from '../params';
import { enteredPrice, pricesOf, withBothBounds } from './prices';
import { storedPrices } from './storedPrices';

/** The path depends on where the customer came from, unless the server chooses his broker. */
export function pathOf({ variant }: CustomerForm, isAllocated: boolean) {
  if (variant === 'edit') return '/security/order/order/updateOrder';
  if (isAllocated) return '/security/order/order/saveOrderForAutomaticAllocate';
  return variant === 'dillAdd' ? '/security/clue/clue/changeClueStatus' : '/security/order/order/saveOrder';
}

export function bodyOf(form: CustomerForm, params: CustomerFormParams): SentCustomer {
  const { phones, gardens, websites, variant, locked, mayChangeType, mayAddPhones, order, ...fields } = form;
  const isWechat = form.orderThirdPlatformEnum === 'WECHAT';
  const contacts = contactsOf(form);
  return {
    ...sourceOf(params, form),
    ...order,
    // A known customer may have come from another chat.
    ...(params.type === 'dillAddIm' && { imUserId: params.item.imUserId }),
    ...fields,
    ...(isOpen(form) && { maxArea: '-1' }),
    ...(storedPrices(form) ?? pricesOf(form)),
    intentionGardenIds: idsOf(gardens),
    intentionGardenNames: namesOf(gardens),
    intentionWebsiteIds: idsOf(websites),
    intentionWebsiteNames: namesOf(websites),
    gardens,
    orderTypeEnum: sizeClassOf(form),
    callerNumber: callerOf(form),
    orderThirdPlatformAccount: isWechat
      ? form.orderThirdPlatformAccountWexin
      : form.orderThirdPlatformAccountQQ,
    orderContactSaveFormList: contacts,
    orderContactEnum: contacts.find(({ major }) => major)?.orderContactEnum,
    phoneBrokerNumber: contacts.filter(isFromBroker),
    phoneFromBrokerNumber: contacts.filter(isFromBroker).map(({ phone }) => phone),
  };
}

const isFromBroker = ({ orderContactEnum }: OrderContact) => orderContactEnum === 'PHONE_FROM_BROKER';

/** All numbers but empty rows. Exactly one is the main number. */
function contactsOf(form: CustomerForm): OrderContact[] {
  const caller = { orderContactEnum: 'CALLER' as const, phone: callerOf(form) };
  const contacts = [caller, ...form.phones].filter(({ phone }) => phone);
  const main = form.phones.find(isMain) ?? contacts[0];
  return contacts.map((entry) => {
    const { orderContactEnum, phone } = entry;
    return { orderContactEnum, orderId: form.order?.orderId, phone, major: entry === main };
  });
}

/** Links the customer to the lead or visitor that he came from. */
function sourceOf(params: CustomerFormParams, form: CustomerForm): CustomerOrigin {
  switch (params.type) {
    case 'dillAdd':
      // The server takes the whole lead. Where names collide, `bodyOf` lets the form's fields win.
      return { ...params.item, clueId: params.item.clueId, clueStatus: 'PERSONAL' };
    case 'dillAddClue':
      return { clueManagementId: params.item.id };
    case 'SHARE_CLUE':
      return { shareClueId: params.shareClueId, intentionCityIds: form.intentionCityId };
    case 'visitor':
      return { visitorId: params.orderData.visitorId };
    default:
      return {};
  }
}

const idsOf = (choices: readonly SearchChoice[]) => choices.map(({ id }) => id).join(',');
const namesOf = (choices: readonly SearchChoice[]) => choices.map(({ name }) => name).join(',');

/** A customer's open maximum (-1) stays open unless the broker enters one. */
const isOpen = ({ minArea, maxArea, order }: CustomerForm) =>
  Number(order?.maxArea) === -1 && !maxArea && !!minArea;

/** The messenger with an account. The broker may only have looked at the other one, and the office keeps just one. */
function messengerOf(form: CustomerForm) {
  const { orderThirdPlatformAccountWexin: wechat, orderThirdPlatformAccountQQ: qq } = form;
  if (!wechat === !qq) return form.orderThirdPlatformEnum;
  return wechat ? 'WECHAT' : 'QQ';
}

/**
 * Tells which account and which prices were entered. A size with only one end gets that at both, as the other prices
 * need it.
 */
export function completed(entered: CustomerForm): CustomerForm {
  const form = { ...entered, orderThirdPlatformEnum: messengerOf(entered) };
  const stored = storedPrices(form);
  if (stored) return { ...form, ...stored };
  const { minArea: least, maxArea: most, minWorkStation: fewest, maxWorkStation: greatest } = form;
  const [minArea, maxArea] = isOpen(form) ? [least, most] : withBothBounds([least, most]);
  const [minWorkStation, maxWorkStation] = withBothBounds([fewest, greatest]);
  const orderPriceEnum = enteredPrice(form);
  return { ...form, orderPriceEnum, minArea, maxArea, minWorkStation, maxWorkStation };
}

function sizeClassOf({ minArea, maxArea }: CustomerForm) {
  const area = Number(maxArea || minArea);
  return area >= 2000 ? 'SUPER_BIG' : area >= 500 ? 'BIG' : 'NORMAL';
}
