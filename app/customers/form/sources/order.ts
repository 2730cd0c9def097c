import type { CustomerOrder } from '../../../domain/customers/customerOrder';
import { isSamePhone, localPhones } from '../../../domain/persons/phoneNumbers';
import { type CustomerForm, known, newPhone, type Phone } from '../customerForm';
import { enteredPrice } from '../saving/prices';

const ACTIVE = ['FOLLOWING', 'PUT_OFF', 'NO_NEED', 'OTHER_RENTED'];

/** A known customer. `numbers` come from a chat and are added to his own. */
export function fromOrder(
  order: CustomerOrder,
  personId?: string,
  numbers: readonly string[] = [],
): Partial<CustomerForm> {
  const { orderThirdPlatformEnum, orderThirdPlatformAccount: account } = order;
  const isWechat = orderThirdPlatformEnum === 'WECHAT';
  const isCooperator = order.cooperation && order.orderPersonId !== personId;
  const isActive = ACTIVE.includes(order.orderFollowTypeEnum);

  const contacts = order.orderContactModels ?? [];
  const caller = contacts.find(({ orderContactEnum }) => orderContactEnum === 'CALLER');
  const others = contacts.filter((contact) => contact !== caller);
  const stored = others.map((contact): Phone => ({
    ...contact,
    stored: contact.phone,
    isFixed: contact.orderContactEnum !== 'PHONE_FROM_BROKER' || (isCooperator && !numbers.length),
  }));
  const isNew = (number: string) => !contacts.some(({ phone }) => isSamePhone(phone, number));

  return {
    // An unknown city stays empty: the default city of new customers would be wrong here.
    intentionCityId: '',
    intentionCityCode: '',
    intentionCityName: '',
    ...known(order),
    callTime: order.callTimeDesc ?? '',
    callerNumber: caller?.phone ?? '',
    phones: [
      ...stored,
      ...localPhones(numbers)
        .filter(isNew)
        .map((number) => newPhone(number)),
    ],
    mayAddPhones: !isCooperator || isActive,
    orderThirdPlatformEnum: isWechat ? 'WECHAT' : 'QQ',
    [isWechat ? 'orderThirdPlatformAccountWexin' : 'orderThirdPlatformAccountQQ']: account ?? '',
    // A maximum of -1 means that there is none.
    ...(Number(order.maxArea) === -1 && { maxArea: '' }),
    orderPriceEnum: enteredPrice(order),
    gardens: order.gardens ?? [],
    websites: choicesOf(order.intentionWebsiteIds, order.intentionWebsiteNames, 'intentionWebsite'),
  };
}

/** Turns ids and names that are joined by commas into a picker's choices. */
function choicesOf(ids?: string | null, names?: string | null, type?: string) {
  const named = (names ?? '').split(',');
  return (ids ?? '')
    .split(',')
    .filter(Boolean)
    .map((id, index) => ({ id, name: named[index] ?? '', type }));
}
