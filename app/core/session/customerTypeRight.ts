import { get } from '../http/request';
import { loadOr, storage } from '../storage/storage';

const key = 'isCanChangeCustomerType';

/**
 * Whether the broker may change the type of a customer. Rights change, so the office is asked each time. If it doesn't
 * say yes or no, its last answer counts, however old: a wrong type stays with the customer for good.
 */
export async function loadCustomerTypeRight(signal?: AbortSignal) {
  const right = await get('/security/order/order/canChangeCustomerType', {}, signal).catch(() => undefined);
  if (typeof right !== 'boolean') return loadOr(key, true);
  await storage.save({ key, data: right, expires: null });
  return right;
}

/** For a broker who has another position now: the last answer isn't about that. */
export async function renewCustomerTypeRight() {
  await storage.remove({ key });
  await loadCustomerTypeRight();
}
