import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { callerOf, type CustomerForm } from '../customerForm';

/** Returns the id of the broker's customer who was entered like this, if a save without an answer has made him. */
export async function findCustomer(form: CustomerForm, signal: AbortSignal) {
  const { customerName, callTime, phones } = form;
  const keyword = callerOf(form) || phones[0]?.phone;
  if (!keyword) return undefined;
  const { items } = await get(APIS.pageOrderKiv, { keyword }, signal);
  return items.find((one) => one.linkManName === customerName && one.callTimeDesc === callTime)?.orderId;
}
