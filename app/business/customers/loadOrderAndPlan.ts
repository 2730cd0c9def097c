import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { loadOrder } from './loadOrder';

export type OrderWithPlan = Awaited<ReturnType<typeof loadOrderAndPlan>>;

/** Fails if the plan can't be loaded, because that doesn't mean that there is none. */
export async function loadOrderAndPlan(orderId: string, signal?: AbortSignal) {
  const [order, plan] = await Promise.all([
    loadOrder({ orderId }, signal),
    get(APIS.getLookRoomPlanDetail, { id: orderId }, signal),
  ]);
  return { ...order, planStatus: plan?.planStatus, plan };
}
