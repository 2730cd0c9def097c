import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { sameMeaning } from '../../../core/tool/sameMeaning';
import type { CustomerOrder } from '../../../domain/customers/customerOrder';
import { callerOf, type CustomerForm } from '../customerForm';

/** What else he wants is another order, even if he has told both in one call. */
const demand = [
  'businessSegmentsEnum',
  'requirementTypeEnum',
  'intentionType',
  'intentionCityId',
  'intentionRegionIds',
  'intentionBusinessAreaIds',
  'minArea',
  'maxArea',
  'minWorkStation',
  'maxWorkStation',
] as const satisfies (keyof CustomerForm & keyof CustomerOrder)[];

/** Returns the id of the broker's customer who was entered like this, if a save without an answer has made him. */
export async function findCustomer(form: CustomerForm, signal: AbortSignal) {
  const { customerName, callTime, phones } = form;
  const keyword = callerOf(form) || phones[0]?.phone;
  if (!keyword) return undefined;
  const { items } = await get(APIS.pageOrderKiv, { keyword }, signal);
  const inThisCall = items.filter(
    (one) => one.linkManName === customerName && sameMeaning(one.callTimeDesc, callTime),
  );
  // Lists don't tell all that he wants.
  const orders = await Promise.all(
    inThisCall.map(({ orderId }) => get(APIS.getOrderDetail, { orderId }, signal)),
  );
  // The office fills in what he has left empty, such as the end of a range.
  return orders.find(
    (order) =>
      order && demand.every((field) => !form[field] || sameMeaning(order[field], form[field], field)),
  )?.orderId;
}
