import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { pickPlanRooms } from '../../business/plans/openPlanOfCustomer';
import { type Arrangement, arrangePlan, inOrder } from '../../business/plans/savePlan';
import { sharePlan } from '../../business/plans/sharePlan';
import { isInFront } from '../../core/navigation/frontScreen';
import { globalToast, toastFailure } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useAwaited } from '../../core/useAwaited';
import { useWork } from '../../core/useWork';
import { planRoomId, type ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import type { RecordQuery } from '../../widgets/details/useRecord';

/** Sorts the rooms of a plan that the customer already has, and sends it again. */
export function usePlanPage(
  orderId: string,
  { record: plan, change, retry }: RecordQuery<ViewingPlanRecord>,
) {
  const work = useWork();
  const next = useRef<Arrangement>(undefined);
  /** The order that the server has while a new one is being saved. A refusal goes back to it. */
  const saved = useRef<readonly string[]>(undefined);
  // Each save ends with a reload. An earlier one would still bring the old order.
  const show = (order: readonly string[]) =>
    change({ roomList: inOrder(plan!.roomList, order) }, { reloads: false });

  const saving = useRef<Promise<unknown>>(Promise.resolve());
  /** Saves one change at a time. What the broker changes meanwhile is saved together afterwards. */
  function save(arrangement: Arrangement) {
    next.current = { ...next.current, ...arrangement };
    const all = work(async () => {
      try {
        while (next.current) {
          const latest = next.current;
          next.current = undefined;
          const planId = await arrangePlan(orderId, latest);
          saved.current = latest.order ?? saved.current;
          globalToast.show('修改成功');
          const facts = { 方案id: planId };
          sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'PLAN_ROOM', '更改方案房源排序', facts);
        }
      } catch (error) {
        toastFailure(error, '修改失败');
        next.current = undefined;
        if (saved.current) show(saved.current);
      }
      saved.current = undefined;
      retry();
    });
    saving.current = saving.current.then(() => all);
  }

  const { key } = useRoute();
  const { wait, isWaiting } = useAwaited(orderId);
  /** Waits until the order is saved, because the next screen loads the rooms from the server. */
  const pickRooms = () =>
    wait(
      () => saving.current,
      () => isInFront(key) && pickPlanRooms({ orderId }),
    );

  const [isSending, setIsSending] = useState(false);
  async function send() {
    if (!plan || isSending) return;
    setIsSending(true);
    const outcome = await sharePlan(plan.id);
    setIsSending(false);
    const isHandedOver = outcome === 'sent' || outcome === 'unreported';
    if (isHandedOver && plan.planStatus === 'CREATE') save({ isSent: true });
  }

  return {
    sortRooms(order: string[]) {
      saved.current ??= plan!.roomList.map(planRoomId);
      show(order);
      save({ order });
    },
    onSend: send,
    isSending,
    onChange: () => void pickRooms(),
    isWaiting,
  };
}
