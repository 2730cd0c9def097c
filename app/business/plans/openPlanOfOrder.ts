import { push } from '../../core/navigation/navigation';
import { planEntranceSetData } from '../../domain/planEntrance';
import type { OrderWithPlan } from '../customers/loadOrderAndPlan';

/** Opens the customer's viewing plan, or begins one by picking its rooms. */
export function openPlanOfOrder(order: OrderWithPlan) {
  if (order.planId) push('GenerateViewingPlan', planEntranceSetData('update', order));
  else pickPlanRooms(order);
}

/** Picks the rooms of the customer's plan. Those that he wants to see stay in it. */
export function pickPlanRooms(order: OrderWithPlan) {
  const type = order.planId ? 'update' : 'add';
  const { data, navActionText, intentionType } = planEntranceSetData(type, order);
  const roomList = order.roomList ?? [];
  const idOf = ({ roomId, shareRoomId }: (typeof roomList)[number]) => roomId ?? shareRoomId;
  push('SelectRooms', {
    data,
    navActionText,
    intentionType,
    fixedIds: roomList.filter(({ isOrder }) => isOrder).map(idOf),
    roomIds: roomList.map(idOf),
    roomList,
    orderDetail: order,
    type,
    isBack: true,
    roomChanged: () => {},
  });
}
