import { push } from '../../core/navigation/navigation';

type Order = { orderId: string; planStatus?: string | null };

/** Opens the customer's viewing plan, or begins one by picking its rooms. */
export function openPlanOfOrder({ orderId, planStatus }: Order) {
  if (planStatus) push('GenerateViewingPlan', { orderId });
  else push('SelectRooms', { orderId });
}

/** Picks the rooms of the customer's plan, or of one that gets its customer later. */
export const pickPlanRooms = (order?: Pick<Order, 'orderId'>) =>
  push('SelectRooms', { orderId: order?.orderId });
