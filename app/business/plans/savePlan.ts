import { APIS } from '../../core/http/apis';
import { Explained, needed } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { SentPlan } from '../../domain/viewings/sentViewings';
import {
  type PlanRoom,
  planRoomId,
  type PlanStatus,
  type ViewingPlanRecord,
} from '../../domain/viewings/viewingPlans';
import { type Merging, overNewest } from '../../widgets/forms/newest/overNewest';

/** The parts of a plan that several brokers can change at the same time. */
type PlanWords = Pick<ViewingPlanRecord, 'planTitle' | 'roomList'>;

export type PlanToSave = Pick<ViewingPlanRecord, 'orderId' | 'planTitle' | 'businessLeaseTypeEnum'> & {
  /** Empty if the plan is new. */
  planId: string;
  customerDemand: string | null;
  roomList: readonly PlanRoom[];
  /** The stored plan when the broker began to change it. */
  given?: PlanWords;
  /** The last version that was sent without getting an answer. It may have been saved. */
  sent?: PlanWords;
};

const GONE = '看房方案不存在';

/** The fields to send. Rooms that the customer has marked meanwhile, as `stored` tells, stay marked. */
export function planBody(
  plan: PlanToSave,
  stored: ViewingPlanRecord | null,
  status: PlanStatus = stored?.planStatus ?? 'CREATE',
): SentPlan {
  const wanted = stored?.roomList.filter(({ isOrder }) => isOrder).map(planRoomId) ?? [];
  const roomIds = plan.roomList.map((room) => ({
    roomId: planRoomId(room),
    isOrder: wanted.includes(planRoomId(room)),
    reason: room.reason ?? '',
  }));
  const isConfirmed = roomIds.some(({ isOrder }) => isOrder);
  return {
    orderId: plan.orderId,
    planId: plan.planId || stored?.id || '',
    planTitle: plan.planTitle,
    customerDemand: plan.customerDemand,
    businessLeaseTypeEnum: plan.businessLeaseTypeEnum,
    // If none of the rooms that the customer had marked is left, he has to choose again.
    lookRoomPlanStatusEnum: status === 'ORDER' && !isConfirmed ? 'LOOK' : status,
    roomIds,
  };
}

const merging: Merging<PlanWords> = {
  lists: {
    // A room that the customer has just marked can't be removed.
    roomList: { says: planRoomId, isFixed: (room, before) => room.isOrder && !before?.isOrder },
  },
};

export const wordsOf = ({ planTitle, roomList }: Pick<PlanToSave, 'planTitle' | 'roomList'>): PlanWords => ({
  planTitle,
  roomList: [...roomList],
});

/** Applies the broker's changes to the stored plan, to which others may have added rooms. */
function applyToStored<Plan extends PlanToSave>(plan: Plan, stored: ViewingPlanRecord): Plan {
  const { given = { planTitle: '', roomList: [] }, sent } = plan;
  const own = { form: wordsOf(plan), given: wordsOf(given), entered: [], sent: sent && wordsOf(sent) };
  const newest = wordsOf(stored);
  return { ...plan, ...overNewest(newest, own, merging), planId: stored.id, given: newest };
}

/**
 * Saves a plan and returns it as it is stored then. Before it is sent, `take` gets
 * it with the changes of others, and can throw if something is wrong with it.
 */
export async function savePlan<Plan extends PlanToSave>(
  draft: Plan,
  signal?: AbortSignal,
  take: (plan: Plan) => void = () => {},
): Promise<Plan> {
  const found = await get(APIS.getLookRoomPlanDetail, { id: draft.orderId }, signal);
  const stored = draft.planId ? needed(found, GONE) : found;
  // If the customer has another plan by now, it must not be overwritten.
  const own = stored && (draft.planId || isOwn(draft, stored)) ? stored : null;
  const plan = own ? applyToStored(draft, own) : draft;
  take(plan);
  const path = plan.planId ? 'updateLookRoomPlan' : 'saveLookRoomPlan';
  const planId = await send(path, planBody(plan, own), signal);
  return { ...plan, planId, given: wordsOf(plan), sent: undefined };
}

function isOwn({ roomList, sent }: PlanToSave, stored: ViewingPlanRecord) {
  const ids = stored.roomList.map(planRoomId);
  return (
    roomList.map(planRoomId).join() === ids.join() ||
    !!sent?.roomList.every((room) => ids.includes(planRoomId(room)))
  );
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
  const stored = needed(await get(APIS.getLookRoomPlanDetail, { id: orderId }), GONE);
  const { id: planId, planStatus, updateTime, updateTimeDesc } = stored;
  const plan = { ...stored, orderId, planId, roomList: inOrder(stored.roomList, order) };
  const status = isSent && planStatus === 'CREATE' ? 'SEND' : planStatus;
  return send('updateLookRoomPlan', { ...planBody(plan, stored, status), updateTime, updateTimeDesc });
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
