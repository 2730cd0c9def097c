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

/** What several brokers may change. */
type PlanWords = Pick<ViewingPlanRecord, 'planTitle' | 'roomList'>;

export type PlanToSave = Pick<ViewingPlanRecord, 'orderId' | 'planTitle' | 'businessLeaseTypeEnum'> & {
  /** Empty until it has been saved for the first time. */
  planId: string;
  customerDemand: string | null;
  roomList: readonly PlanRoom[];
  /** The stored plan as it was when the broker began to change it */
  given?: PlanWords;
  /** What went out last without an answer: the plan may be stored like that already. */
  sent?: PlanWords;
};

const GONE = '看房方案不存在';

/** What is sent. What the customer did meanwhile, which stands in `stored`, stays as it is. */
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
    // None of the rooms is left that the customer confirmed.
    lookRoomPlanStatusEnum: status === 'ORDER' && !isConfirmed ? 'LOOK' : status,
    roomIds,
  };
}

const merging: Merging<PlanWords> = {
  lists: {
    // The customer may want to see a room that the broker has just taken out.
    roomList: { says: planRoomId, isFixed: (room, before) => room.isOrder && !before?.isOrder },
  },
};

export const wordsOf = ({ planTitle, roomList }: Pick<PlanToSave, 'planTitle' | 'roomList'>): PlanWords => ({
  planTitle,
  roomList: [...roomList],
});

/** The broker's changes over the plan as it is now, to which others may have added rooms. */
function overStored<Plan extends PlanToSave>(plan: Plan, stored: ViewingPlanRecord): Plan {
  const { given = { planTitle: '', roomList: [] }, sent } = plan;
  const own = { form: wordsOf(plan), given: wordsOf(given), entered: [], sent: sent && wordsOf(sent) };
  const newest = wordsOf(stored);
  return { ...plan, ...overNewest(newest, own, merging), planId: stored.id, given: newest };
}

/**
 * Saves a plan, new or changed, and answers it as it is stored then. `take` gets it before it goes out, with all that
 * others have done to it, and may throw what is wrong with it now.
 */
export async function savePlan<Plan extends PlanToSave>(
  draft: Plan,
  signal?: AbortSignal,
  take: (plan: Plan) => void = () => {},
): Promise<Plan> {
  const found = await get(APIS.getLookRoomPlanDetail, { id: draft.orderId }, signal);
  const stored = draft.planId ? needed(found, GONE) : found;
  // Another plan than the broker's own would be lost.
  const own = stored && (draft.planId || isOwn(draft, stored)) ? stored : null;
  const plan = own ? overStored(draft, own) : draft;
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
  /** The ids of the rooms as they follow each other */
  order?: readonly string[];
  /** The customer has been sent the plan. */
  isSent?: boolean;
};

/** Changes this much of a customer's plan and leaves the rest as he and others have left it. Answers its id. */
export async function arrangePlan(orderId: string, { order = [], isSent }: Arrangement) {
  const stored = needed(await get(APIS.getLookRoomPlanDetail, { id: orderId }), GONE);
  const { id: planId, planStatus, updateTime, updateTimeDesc } = stored;
  const plan = { ...stored, orderId, planId, roomList: inOrder(stored.roomList, order) };
  const status = isSent && planStatus === 'CREATE' ? 'SEND' : planStatus;
  return send('updateLookRoomPlan', { ...planBody(plan, stored, status), updateTime, updateTimeDesc });
}

/** Rooms that the order doesn't name come last. */
export function inOrder(rooms: readonly PlanRoom[], order: readonly string[]) {
  const place = (room: PlanRoom) => order.indexOf(planRoomId(room)) + 1 || order.length + 1;
  return [...rooms].sort((one, other) => place(one) - place(other));
}

async function send(path: 'saveLookRoomPlan' | 'updateLookRoomPlan', body: SentPlan, signal?: AbortSignal) {
  const planId = await post(`/security/lookRoomPlan/lookRoomPlan/${path}`, body, signal);
  if (!planId) throw new Explained('保存失败');
  return planId;
}
