import { useRef, useState } from 'react';

import { type Arrangement, arrangePlan, inOrder } from '../../business/plans/savePlan';
import { sharePlan } from '../../business/plans/sharePlan';
import { globalToast, toastFailure } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useWork } from '../../core/useWork';
import { planRoomId, type ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import type { RecordQuery } from '../../widgets/details/useRecord';

/** What a broker does to a plan that his customer has: sort its rooms, and send it once more. */
export function usePlanPage(
  orderId: string,
  { record: plan, change, retry }: RecordQuery<ViewingPlanRecord>,
) {
  const work = useWork();
  const next = useRef<Arrangement>(undefined);
  /** In which order the customer has the rooms, as long as the broker sees another one. */
  const saved = useRef<readonly string[]>(undefined);
  const show = (order: readonly string[]) => change({ roomList: inOrder(plan!.roomList, order) });

  /** One change is saved at a time, and then all that the broker did meanwhile. */
  function save(arrangement: Arrangement) {
    next.current = { ...next.current, ...arrangement };
    void work(async () => {
      try {
        while (next.current) {
          const latest = next.current;
          next.current = undefined;
          const planId = await arrangePlan(orderId, latest);
          saved.current = latest.order ?? saved.current;
          globalToast.show('修改成功');
          const facts = { 方案id: planId };
          void sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'PLAN_ROOM', '更改方案房源排序', facts);
        }
      } catch (error) {
        toastFailure(error, '修改失败');
        next.current = undefined;
        if (saved.current) show(saved.current);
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
    if (outcome === 'sent' && plan.planStatus === 'CREATE') save({ isSent: true });
  }

  return {
    sortRooms(order: string[]) {
      saved.current ??= plan!.roomList.map(planRoomId);
      show(order);
      save({ order });
    },
    send,
    isSending,
  };
}
