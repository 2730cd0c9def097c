import type { CustomerWithPlan } from '../../business/customers/loadCustomerAndPlan';
import type { PlanToSave } from '../../business/plans/savePlan';
import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { findBannedWords } from '../../domain/bannedWords';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { MOST_PLAN_ROOMS, type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import type { Check } from '../../widgets/forms/checks';
import { viewedRoomText } from '../../domain/viewings/viewedRooms';
import { isMissing } from '../../widgets/forms/faults';
import type { FormRow } from '../../widgets/forms/FormRow';
import type { Part } from '../../widgets/forms/saving/clashText';
import { tabsFor } from '../rooms/roomTabs';

/** A plan that the broker is putting together: its rooms in the first screen, his reasons in the second. */
export type PlanForm = PlanToSave & {
  /** Not sent to the customer yet. */
  isNew: boolean;
};

export const isSameRoom = (one: PlanRoom, other: PlanRoom) => planRoomId(one) === planRoomId(other);

/** Starts with the customer's plan, or with an empty one. */
export function planFormOf(order: CustomerWithPlan | null): PlanForm {
  const plan = order?.plan;
  const entrance = order && planEntranceSetData('update', order);
  return {
    orderId: order?.orderId ?? '',
    planId: plan?.id ?? '',
    planTitle: plan?.planTitle || entrance?.planTitle || '',
    planStatus: plan?.planStatus ?? 'CREATE',
    customerDemand: entrance?.customerDemand ?? '',
    businessLeaseTypeEnum: plan?.businessLeaseTypeEnum ?? tabsFor(order)[0]?.type ?? 'BUILDING_RENT',
    roomList: plan?.roomList ?? [],
    isNew: !plan,
  };
}

/**
 * The plan as it is stored now. `isOwn`: if the customer has his first plan by now, it comes from this broker. Any other
 * must not be changed by one that was put together without it, and the office refuses that.
 */
export async function loadPlan(known: PlanForm, signal: AbortSignal, isOwn: boolean): Promise<PlanForm> {
  const { orderId, planId } = known;
  if (!orderId) return known;
  const found = await get(APIS.getLookRoomPlanDetail, { id: orderId }, signal);
  const stored = planId ? needed(found, '看房方案不存在') : found;
  if (!stored || (!planId && !isOwn)) return known;
  const { id, planTitle, planStatus, roomList } = stored;
  return { ...known, planId: id, planTitle, planStatus, roomList };
}

/** A ticked room as the plan stores it. A room that was in the plan before keeps its reason and its mark. */
export const asPlanned = (room: RoomListRecord, known: readonly PlanRoom[]): PlanRoom =>
  known.find(({ roomId }) => roomId === room.roomId) ?? { ...room, isOrder: false, reason: null };

const bannedIn = ({ reason }: PlanRoom) => (reason ? findBannedWords(reason)[0] : undefined);

/** Ids of the rooms whose reasons hold banned words. */
export const withBannedReason = (rooms: readonly PlanRoom[]) => rooms.filter(bannedIn).map(planRoomId);

export const planChecks: Check<PlanForm>[] = [
  ['planTitle', (title, { orderId }) => !!orderId && !title.trim(), '请输入标题'],
  ['roomList', isMissing, '请选择房源'],
  ['roomList', (rooms) => rooms.length > MOST_PLAN_ROOMS, `房源数不超过${MOST_PLAN_ROOMS}套`],
  [
    'roomList',
    (rooms: PlanForm['roomList']) => {
      const words = rooms.flatMap((room) => bannedIn(room) ?? []);
      return words.length ? `有敏感词“${words.join()}”无法保存` : undefined;
    },
  ],
];

export const titleRows: FormRow<PlanForm>[] = [
  {
    label: '方案标题',
    kind: 'text',
    field: 'planTitle',
    placeholder: '请输入方案标题',
    maxLength: 15,
    required: true,
  },
];

export const roomsPart: Part<PlanForm> = {
  label: '所选房源',
  fields: ['roomList'],
  said: ({ roomList }) =>
    roomList.map((room) => {
      const notes = [room.isOrder && '客户想看', room.reason].filter(Boolean).join('，');
      return viewedRoomText(room) + (notes && `（${notes}）`);
    }),
};
