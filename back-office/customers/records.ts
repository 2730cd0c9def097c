/*
 * Turns the office's orders into what the app receives, without changing them. `commonRecord`
 * takes out the internal fields and adds those that depend on who asks. The list row and the
 * detail both spread it first and then put their own fields over it, so the order of the spreads
 * matters. Whether phone numbers and the messenger account are shown is decided by `isCustomerOf`.
 */
import type {
  CustomerListRecord,
  CustomerOrder,
  OrderFollowRecord,
} from '../../app/domain/customers/customerOrder.ts';
import type { Person } from '../account/persons.ts';
import { minuteOf } from '../calendar.ts';
import type { FollowUp } from './followUps.ts';
import { described } from './labels.ts';
import type { Order } from './order.ts';
import { isPartner, isCustomerOf } from './whose.ts';

export const followRecord = ({ createTime, ...written }: FollowUp): OrderFollowRecord => ({
  ...written,
  createTimeDesc: minuteOf(createTime),
});

function commonRecord(order: Order, person: Person) {
  // What is named here and in the next line is held back or rewritten. Anything else in an order
  // goes to the app with `facts`, including fields that are added to `Order` later.
  const { cooperatorIds, contacts, followUps, ...rest } = order;
  const { cameIn, callTime, createTime, leftAt, contractExpireTime, ...facts } = rest;
  return described({
    ...facts,
    // Only for its label: the app reads `newRequirementTypeEnumDesc`, which `described` adds.
    newRequirementTypeEnum: order.requirementTypeEnum,
    cooperation: isPartner(order, person),
    myEnabledOrder: isCustomerOf(order, person),
    callTimeDesc: callTime ? minuteOf(callTime) : '',
    orderThirdPlatformAccount: isCustomerOf(order, person) ? masked(order.orderThirdPlatformAccount) : '',
  });
}

/**
 * For example, vm12345678 becomes vm****78. An empty account stays empty, so the app can tell that
 * there is none.
 */
const masked = (account: string) => account && `${account.slice(0, 2)}****${account.slice(-2)}`;

/** Leaves out the phone number unless the broker works with the customer. */
export const listRecord = (order: Order, person: Person): CustomerListRecord => ({
  ...commonRecord(order, person),
  linkManName: order.customerName,
  linkManTelephone: isCustomerOf(order, person) ? order.contacts.find(({ major }) => major)!.phone : '',
  regionName: order.intentionRegionNames,
  minPrice: order.minTotalRent,
  maxPrice: order.maxTotalRent,
  deal: order.orderFollowTypeEnum === 'DEAL',
  orderFollowInfoModel: order.followUps.length ? followRecord(order.followUps[0]) : null,
});

/** Leaves out the phone numbers unless the broker works with the customer. */
export function detailRecord(order: Order, person: Person, toEdit = false): CustomerOrder {
  const isHis = isCustomerOf(order, person);
  // For others the list is empty, and `customerNumber` then falls back to an empty string.
  const contacts = isHis
    ? order.contacts.map((contact) => described({ ...contact, orderId: order.orderId }))
    : [];
  // The full account comes after `commonRecord` and so replaces the masked one. The form needs it:
  // `factsIn` stores the account that is sent back, and asterisks would overwrite the real one.
  return {
    ...commonRecord(order, person),
    customerNumber: contacts.find(({ major }) => major)?.phone ?? '',
    ...(toEdit && isHis && { orderThirdPlatformAccount: order.orderThirdPlatformAccount }),
    orderContactModels: contacts,
    showOrderContactModels: contacts,
  };
}
