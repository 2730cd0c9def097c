import { useRef, useState } from 'react';

import { savePlan } from '../../business/plans/savePlan';
import { sharePlan } from '../../business/plans/sharePlan';
import { emit } from '../../core/events';
import { globalToast, toastFailure } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useWork } from '../../core/useWork';
import {
  type PlanRoom,
  planRoomId,
  type PlanStatus,
  type ViewingPlanRecord,
} from '../../domain/viewingPlans';
import type { RecordQuery } from '../../widgets/details/useRecord';

/** What a broker does to a plan that his customer has: sort its rooms, and send it once more. */
export function usePlanPage({ record: plan, change, retry }: RecordQuery<ViewingPlanRecord>) {
  const work = useWork();
  const saved = useRef<PlanRoom[]>(undefined);
  const next = useRef<PlanRoom[]>(undefined);

  async function save(roomList: PlanRoom[], status?: PlanStatus) {
    const { id, orderId, planTitle, businessLeaseTypeEnum, customerDemand } = plan!;
    const facts = { planId: id, orderId, planTitle, businessLeaseTypeEnum, customerDemand };
    await savePlan({ ...facts, roomList }, undefined, status);
    globalToast.show('修改成功');
    void sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'PLAN_ROOM', '更改方案房源排序', { 方案id: id });
  }

  /** One order is saved at a time, and of those that the broker makes meanwhile the last one. */
  function sortRooms(ids: string[]) {
    const rooms = ids.flatMap((id) => plan!.roomList.find((room) => planRoomId(room) === id) ?? []);
    saved.current ??= plan!.roomList;
    next.current = rooms;
    change({ roomList: rooms });
    void work(async () => {
      try {
        while (next.current) {
          const order = next.current;
          next.current = undefined;
          await save(order);
          saved.current = order;
        }
      } catch (error) {
        toastFailure(error, '修改失败');
        // The broker sees the order in which the customer has them.
        next.current = undefined;
        change({ roomList: saved.current });
      }
      saved.current = undefined;
      retry();
    });
  }

  const [isSending, setIsSending] = useState(false);
  async function send() {
    if (!plan || isSending) return;
    setIsSending(true);
    const outcome = await sharePlan(plan.id);
    setIsSending(false);
    if (outcome !== 'sent' || plan.planStatus !== 'CREATE') return;
    await work(async () => {
      await save(plan.roomList, 'SEND');
      emit('customerListRefresh');
      retry();
    });
  }

  return { sortRooms, send, isSending };
}
