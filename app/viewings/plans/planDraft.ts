import type { OrderWithPlan } from '../../business/customers/loadOrderAndPlan';
import type { PlanToSave } from '../../business/plans/savePlan';
import { findBannedWords } from '../../domain/bannedWords';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { MOST_PLAN_ROOMS, type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import type { Check } from '../../widgets/forms/checks';

/** A plan that the broker is putting together: its rooms in the first screen, his reasons in the second. */
export type PlanDraft = Omit<PlanToSave, 'roomList'> & {
  roomList: readonly PlanRoom[];
  /** Not sent to the customer yet. */
  isNew: boolean;
  /** Has changes that aren't saved. */
  isChanged: boolean;
};

/** Starts with the customer's plan, or with an empty one. */
export function draftFor(order: OrderWithPlan | null): PlanDraft {
  const plan = order?.plan;
  const entrance = order && planEntranceSetData('update', order);
  return {
    orderId: order?.orderId ?? '',
    planId: plan?.id ?? '',
    planTitle: plan?.planTitle || entrance?.planTitle || '',
    customerDemand: entrance?.customerDemand ?? '',
    businessLeaseTypeEnum: plan?.businessLeaseTypeEnum ?? 'BUILDING_RENT',
    roomList: plan?.roomList ?? [],
    given: plan ?? undefined,
    isNew: !plan,
    isChanged: false,
  };
}

/** A ticked room as the plan stores it. A room that was in the plan before keeps its reason and its mark. */
export const asPlanned = (room: RoomListRecord, known: readonly PlanRoom[]): PlanRoom =>
  known.find(({ roomId }) => roomId === room.roomId) ?? { ...room, isOrder: false, reason: null };

/**
 * Only the title and the reasons that the broker has written. They are kept for him; the rest of the plan may
 * change meanwhile.
 */
export function writtenTexts({ planTitle, roomList, given }: PlanDraft) {
  const isOwn = (room: PlanRoom) =>
    given?.roomList.find((before) => planRoomId(before) === planRoomId(room))?.reason !== room.reason;
  return {
    planTitle: planTitle === given?.planTitle ? undefined : planTitle,
    reasons: Object.fromEntries(roomList.filter(isOwn).map((room) => [planRoomId(room), room.reason])),
  };
}

/** Puts the kept title and reasons into the plan, which may have other rooms by now. */
export const withWrittenTexts = (
  draft: PlanDraft,
  { planTitle, reasons }: ReturnType<typeof writtenTexts>,
): PlanDraft => ({
  ...draft,
  planTitle: planTitle ?? draft.planTitle,
  roomList: draft.roomList.map((room) => ({ ...room, reason: reasons[planRoomId(room)] ?? room.reason })),
  isChanged: true,
});

const bannedIn = ({ reason }: PlanRoom) => (reason ? findBannedWords(reason)[0] : undefined);

/** Ids of the rooms whose reasons hold banned words. */
export const withBannedReason = (rooms: readonly PlanRoom[]) => rooms.filter(bannedIn).map(planRoomId);

export const planChecks: Check<PlanDraft>[] = [
  [({ orderId, planTitle }) => !!orderId && !planTitle.trim(), '请输入标题'],
  [({ roomList }) => !roomList.length, '请选择房源'],
  [({ roomList }) => roomList.length > MOST_PLAN_ROOMS, `房源数不超过${MOST_PLAN_ROOMS}套`],
  ({ roomList }) => {
    const words = roomList.flatMap((room) => bannedIn(room) ?? []);
    return words.length ? `有敏感词“${words.join()}”无法保存` : undefined;
  },
];
