/*
 * Holds the draft of a viewing plan and carries it through changes, checks and saving. Each edit
 * marks the draft as changed, and `save` replaces it with what was stored and clears that mark.
 * Relating a customer and finishing both go through `save`, so a new plan that has just got its
 * customer isn't sent a second time unless it was edited since.
 */
import { useState } from 'react';

import { savePlan, wordsOf } from '../../business/plans/savePlan';
import { sharePlan } from '../../business/plans/sharePlan';
import { emit } from '../../core/events';
import { Explained, mayBeStored } from '../../core/http/failures';
import { thenTell } from '../../core/http/thenTell';
import { backAt, frontScreen } from '../../core/navigation/frontScreen';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { confirm } from '../../widgets/dialogs/confirm';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { firstFault } from '../../widgets/forms/checks';
import { useKept } from '../../widgets/forms/drafts/useKept';
import { openFinishedPlan } from './openFinishedPlan';
import { type PlanDraft, planChecks, withBannedReason, withWrittenTexts, writtenTexts } from './planDraft';
import type { PlanCustomer } from './useCustomerForPlan';

/**
 * Edits a plan before it is sent to the customer. `beginning` is the route key of the screen that began it.
 */
export function usePlanEditor(start: PlanDraft, beginning: string) {
  const [draft, setDraft] = useState(start);
  // Texts are kept only once the draft differs from the one it started with. `start` can itself be
  // marked as changed, so its identity is compared too.
  useKept(
    draft.isChanged && draft !== start ? writtenTexts(draft) : undefined,
    (texts) => setDraft((now) => withWrittenTexts(now, texts)),
    draft.orderId,
  );
  const [wrong, setWrong] = useState<string[]>([]);
  const { whileBusy, ...busy } = useBusy();
  const work = useWork();

  // `isChanged` comes last, so that no part can reset it. Building on `now` keeps edits that
  // follow each other before a render.
  const change = (part: Partial<PlanDraft>) => setDraft((now) => ({ ...now, ...part, isChanged: true }));
  const changeRooms = (next: (rooms: readonly PlanRoom[]) => readonly PlanRoom[]) =>
    setDraft((now) => ({ ...now, roomList: next(now.roomList), isChanged: true }));

  // Marks every room with a banned reason, but returns only the first fault, for one message.
  function faultIn(plan: PlanDraft) {
    setWrong(withBannedReason(plan.roomList));
    return firstFault(planChecks, plan);
  }

  async function save(plan: PlanDraft) {
    // Stays undefined if the save fails before the checks are passed. Then nothing can have been
    // stored, and the draft's `sent` is left as it is.
    let sent: PlanDraft['sent'];
    function take(newest: PlanDraft) {
      if (newest !== plan) setDraft(newest);
      const fault = faultIn(newest);
      if (fault) throw new Explained(fault);
      sent = wordsOf(newest);
    }
    // If the outcome is unknown, the draft remembers the words it sent. The error is thrown on, so
    // the steps after the save don't run.
    const answer = whileBusy((signal) => savePlan(plan, signal, take)).catch((error) => {
      if (mayBeStored(error) && sent) setDraft((now) => ({ ...now, sent }));
      throw error;
    });
    const stored = await thenTell(answer, () => {
      emit('customerDetailsRefresh');
      emit('updatePlanDetails');
      emit('customerListRefresh');
    });
    const saved = { ...stored, isChanged: false };
    setDraft(saved);
    return saved;
  }

  return {
    draft,
    change,
    busy,
    /** Ids of the rooms whose reasons hold banned words. */
    wrong,
    unmark: (id: string) => setWrong((ids) => ids.filter((other) => other !== id)),
    setReason: (id: string, reason: string) =>
      changeRooms((rooms) => rooms.map((room) => (planRoomId(room) === id ? { ...room, reason } : room))),
    async remove(room: PlanRoom) {
      const question = { title: '是否删除客户想看的房源？', okText: '确认' };
      // Only a room that the customer has marked needs a confirmation.
      if (room.isOrder && !(await confirm(question))) return;
      changeRooms((rooms) => rooms.filter((other) => planRoomId(other) !== planRoomId(room)));
    },

    isComplete() {
      const fault = faultIn(draft);
      if (fault) globalToast.show(fault);
      return !fault;
    },
    /**
     * The customer is set only after the server has agreed. If it refuses, the broker can choose another one.
     */
    relate: (customer: PlanCustomer) =>
      void work(async () => {
        await save({ ...draft, ...customer });
        globalToast.show('关联成功！请发送看房方案给客户吧～');
      }),
    /** Saves what has changed, sends a new plan to its customer and shows it. */
    finish: () =>
      void work(async () => {
        // Noted before the save, because the broker may have moved to another screen when it ends.
        const screen = frontScreen();
        // True after `relate` without later edits: there is a `planId` and nothing has changed.
        const isSaved = draft.isNew && !!draft.planId && !draft.isChanged;
        const { planId, orderId, businessLeaseTypeEnum } = isSaved ? draft : await save(draft);
        await backAt(screen);
        if (draft.isNew) void sharePlan(planId, businessLeaseTypeEnum);
        else globalToast.show('更新成功');
        openFinishedPlan(beginning, orderId);
      }),
  };
}
