import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { loadCustomer } from './loadCustomer';

export type CustomerWithPlan = Awaited<ReturnType<typeof loadCustomerAndPlan>>;

/** Fails if the plan can't be loaded, because that doesn't mean that there is none. */
export async function loadCustomerAndPlan(orderId: string, signal?: AbortSignal) {
  const [order, plan] = await Promise.all([
    loadCustomer({ orderId }, signal),
    get(APIS.getLookRoomPlanDetail, { id: orderId }, signal),
  ]);
  return { ...order, planStatus: plan?.planStatus, plan };
}
