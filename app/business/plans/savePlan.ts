import { APIS } from '../../core/http/apis';
import { Explained, needed } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { sameMeaning } from '../../core/tool/sameMeaning';
import type { SentPlan } from '../../domain/viewings/sentViewings';
import { type PlanRoom, planRoomId, type ViewingPlanRecord } from '../../domain/viewings/viewingPlans';

export type PlanToSave = Pick<
  ViewingPlanRecord,
  'planTitle' | 'planStatus' | 'businessLeaseTypeEnum' | 'roomList'
> & {
  /** Empty if the plan is new. */
  planId: string;
  orderId: string;
  customerDemand?: string;
};

/** The fields to send. In a new plan the customer can't have marked any room yet. */
export function planBody({ roomList, planStatus, ...plan }: PlanToSave): SentPlan {
  const roomIds = roomList.map((room) => ({
    roomId: planRoomId(room),
    isOrder: !!plan.planId && room.isOrder,
    reason: room.reason ?? '',
  }));
  const isConfirmed = roomIds.some(({ isOrder }) => isOrder);
  return {
    orderId: plan.orderId,
    planId: plan.planId,
    planTitle: plan.planTitle,
    customerDemand: plan.customerDemand,
    businessLeaseTypeEnum: plan.businessLeaseTypeEnum,
    // If none of the rooms that the customer had marked is left, he has to choose again.
    lookRoomPlanStatusEnum: planStatus === 'ORDER' && !isConfirmed ? 'LOOK' : planStatus,
    roomIds,
  };
}

/** Returns the id of the saved plan. */
export const savePlan = (plan: PlanToSave, signal?: AbortSignal) =>
  send(plan.planId ? 'updateLookRoomPlan' : 'saveLookRoomPlan', planBody(plan), signal);

type Told = Pick<PlanToSave, 'planTitle' | 'roomList'>;

/** Returns the id of the customer's plan if it says the same. */
export async function findPlan(plan: PlanToSave, signal?: AbortSignal) {
  const stored = await get(APIS.getLookRoomPlanDetail, { id: plan.orderId }, signal);
  const told = ({ planTitle, roomList }: Told) => [
    planTitle,
    ...roomList.flatMap((room) => [planRoomId(room), room.reason]),
  ];
  return stored && sameMeaning(told(stored), told(plan)) ? stored.id : undefined;
}

export type Arrangement = {
  /** Ids of the rooms in their new order. */
  order?: readonly string[];
  /** The plan was sent to the customer. */
  isSent?: boolean;
};

/**
 * Changes only the order of the rooms or the status,
 * whatever else others have changed. Returns the plan's id.
 */
export async function arrangePlan(orderId: string, { order = [], isSent }: Arrangement) {
  const stored = needed(await get(APIS.getLookRoomPlanDetail, { id: orderId }), '看房方案不存在');
  const { id: planId, planStatus, updateTime, updateTimeDesc } = stored;
  const plan = {
    ...stored,
    orderId,
    planId,
    planStatus: isSent && planStatus === 'CREATE' ? ('SEND' as const) : planStatus,
    roomList: inOrder(stored.roomList, order),
  };
  return send('updateLookRoomPlan', { ...planBody(plan), updateTime, updateTimeDesc });
}

/** Rooms that aren't in `order` come last. */
export function inOrder(rooms: readonly PlanRoom[], order: readonly string[]) {
  const place = (room: PlanRoom) => order.indexOf(planRoomId(room)) + 1 || order.length + 1;
  return [...rooms].sort((one, other) => place(one) - place(other));
}

async function send(path: 'saveLookRoomPlan' | 'updateLookRoomPlan', body: SentPlan, signal?: AbortSignal) {
  const planId = await post(`/security/lookRoomPlan/lookRoomPlan/${path}`, body, signal);
  if (!planId) throw new Explained('保存失败');
  return planId;
}
