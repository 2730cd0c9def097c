import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { toastFailure } from '../../core/toast';
import type { CustomerOrder } from '../../domain/customerOrder';
import type { ViewingPlanRecord } from '../../domain/viewingPlans';

/** A customer with what is known of his viewing plan. */
export type OrderWithPlan = Omit<CustomerOrder, keyof PlanFields> & PlanFields;
type PlanFields = ReturnType<typeof planFields>;

/** What a plan adds to its customer; without a plan these fields are empty. */
export const planFields = (plan?: ViewingPlanRecord | null) => ({
  planId: plan?.id,
  planTitle: plan?.planTitle,
  planStatus: plan?.planStatus,
  updateTimeDesc: plan?.updateTimeDesc,
  roomList: plan?.roomList,
  businessLeaseTypeEnum: plan?.businessLeaseTypeEnum,
});

/** The customer's plan, or nothing. A broker without the right to see plans isn't told so. */
export const loadPlanOf = (orderId: string, signal?: AbortSignal) =>
  get(APIS.getLookRoomPlanDetail, { id: orderId }, signal).catch((error) => {
    if (!(error instanceof Refused)) toastFailure(error);
    return null;
  });

/** What the plan screens open with. */
export async function loadOrderAndPlan(orderId: string, signal?: AbortSignal): Promise<OrderWithPlan> {
  const [order, plan] = await Promise.all([
    get(APIS.getOrderDetail, { orderId }, signal),
    loadPlanOf(orderId, signal),
  ]);
  return { ...order, ...planFields(plan) };
}
