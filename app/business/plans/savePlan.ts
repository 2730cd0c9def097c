import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import {
  type PlanRoom,
  planRoomId,
  type PlanStatus,
  type ViewingPlanRecord,
} from '../../domain/viewingPlans';

export type PlanToSave = Pick<ViewingPlanRecord, 'orderId' | 'planTitle' | 'businessLeaseTypeEnum'> & {
  /** Empty until it has been saved for the first time. */
  planId: string;
  customerDemand: string | null;
  roomList: readonly PlanRoom[];
};

/** What is sent. What the customer did meanwhile, which stands in `stored`, stays as it is. */
export function planBody(
  { roomList, ...plan }: PlanToSave,
  stored: ViewingPlanRecord | null,
  status = stored?.planStatus ?? 'CREATE',
) {
  const wanted = stored?.roomList.filter(({ isOrder }) => isOrder).map(planRoomId) ?? [];
  const roomIds = roomList.map((room) => ({
    roomId: planRoomId(room),
    isOrder: wanted.includes(planRoomId(room)),
    reason: room.reason ?? '',
  }));
  const isConfirmed = roomIds.some(({ isOrder }) => isOrder);
  return {
    ...plan,
    planId: plan.planId || stored?.id || '',
    // Nothing is left of what the customer confirmed.
    lookRoomPlanStatusEnum: status === 'ORDER' && !isConfirmed ? 'LOOK' : status,
    roomIds,
  };
}

/** Saves a plan, new or changed, and answers its id. */
export async function savePlan(plan: PlanToSave, signal?: AbortSignal, status?: PlanStatus) {
  const stored = await get(APIS.getLookRoomPlanDetail, { id: plan.orderId }, signal);
  // A plan whose saving got no answer is there all the same. Another one must not be written over.
  const isKnown = !!plan.planId || (!!stored && hasSameRooms(plan, stored));
  const path = isKnown ? 'updateLookRoomPlan' : 'saveLookRoomPlan';
  const body = planBody(plan, isKnown ? stored : null, status);
  const planId = await post(`/security/lookRoomPlan/lookRoomPlan/${path}`, body, signal);
  if (!planId) throw new Explained('保存失败');
  return planId;
}

const hasSameRooms = (one: PlanToSave, other: ViewingPlanRecord) =>
  one.roomList.map(planRoomId).join() === other.roomList.map(planRoomId).join();
