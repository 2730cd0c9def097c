import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';

/** A customer with his viewing plan, if he has one. */
export type OrderWithPlan = Awaited<ReturnType<typeof loadOrderAndPlan>>;

/** Fails as a whole: a plan that isn't there and one that couldn't be had are not the same. */
export async function loadOrderAndPlan(orderId: string, signal?: AbortSignal) {
  const [order, plan] = await Promise.all([
    get(APIS.getOrderDetail, { orderId }, signal),
    get(APIS.getLookRoomPlanDetail, { id: orderId }, signal),
  ]);
  return { ...order, planStatus: plan?.planStatus, plan };
}
