import { push } from '../../core/navigation/navigation';

type Order = { orderId: string; planStatus?: string | null };

/** Opens the customer's viewing plan. If he has none, the broker starts one by choosing rooms. */
export function openPlanOfCustomer({ orderId, planStatus }: Order) {
  if (planStatus) push('GenerateViewingPlan', { orderId });
  else push('SelectRooms', { orderId });
}

/** Chooses rooms for a new plan. Without `order` its customer is chosen later. */
export const pickPlanRooms = (order?: Pick<Order, 'orderId'>) =>
  push('SelectRooms', { orderId: order?.orderId });
