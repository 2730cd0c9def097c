import { useEffect } from 'react';

import type { CustomerWithPlan } from '../../business/customers/loadCustomerAndPlan';
import { useHouseBasket } from '../../business/houses/picks/basket/useHouseBasket';
import type { TouchPoint } from '../../business/houses/picks/pickTick';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { planRoomId } from '../../domain/viewings/viewingPlans';
import { shareWithSteps } from '../../widgets/forms/record/openForm';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { asPlanned, isSameRoom, loadPlan, type PlanForm, planFormOf } from '../plans/planForm';

/** The plan, and the basket of its rooms. Both of its steps work on this form. */
export function usePlanRooms(order: CustomerWithPlan | null) {
  const plan = useRecordForm<PlanForm>({
    record: order?.orderId ?? '',
    start: () => planFormOf(order),
    load: (signal, stored, isRepeated) => loadPlan(stored, signal, isRepeated),
    isNew: !order,
    lists: { roomList: isSameRoom },
    together: [['businessLeaseTypeEnum', 'roomList']],
  });
  const { form, change, own } = plan;
  useEffect(() => shareWithSteps(own), [own]);
  const basket = useHouseBasket({
    rooms: form.roomList,
    onChange: (roomList) => change({ roomList }),
    idOf: planRoomId,
    countedAt: 120,
  });

  return {
    ...basket,
    plan,
    toggle: (room: RoomListRecord, touch: TouchPoint) =>
      basket.toggle(asPlanned(room, order?.plan?.roomList ?? []), touch),
    /** Keeps the rooms that the customer has marked. */
    dropForOthers: () => change({ roomList: form.roomList.filter(({ isOrder }) => isOrder) }),
  };
}
